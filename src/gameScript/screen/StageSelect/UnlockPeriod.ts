/** The button that opens all levels for a day; while they are open it is away, and the cards show no locks. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { Paging } from '../../../framework/component/Paging.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Event, game, Popup, User } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { isOpenEdition } from '../../stages.ts';

/** The button is full after so many videos, whatever the operator asks for. */
const FULL = 3;

export class UnlockPeriod extends Component {
  allUnlockBtn: Node | undefined;
  /** Grows with every video. */
  unlockFill: Node | undefined;
  /** Redrawn when locks come or go. */
  paging: Paging | undefined;

  override onEnable(): void {
    Event.on(EventConst.updateAllUnlock, this.updateAllUnlock, this);
    game.channel.on('updateAllUnlockBtn', this.updateAllUnlockBtn, this);
    game.channel.on('checkAllUnlock', () => this.checkAllUnlock(), this);
  }

  override onDisable(): void {
    Event.offTarget(this);
    game.channel.offTarget(this);
  }

  /** Finds out whether a period runs, and waits for its end. */
  checkAllUnlock(atStart = false): void {
    this.unschedule(this.watch);
    this.showButton(true);
    if (!AllUnlock.isOffered) return;
    if (!AllUnlock.isStarted) {
      User.set(UserData.isUseSecondDayAddTime, false);
      return;
    }
    if (AllUnlock.left() <= 0) {
      this.periodEnds();
      return;
    }
    User.setTempData(TempData.isAllUnlock, true);
    this.updateAllUnlock(true);
    if (atStart && !User.get(UserData.isUseSecondDayAddTime)) Popup.show(PopupConst.LoginSecondDay);
  }

  /** The cards take their new locks; page and category stay. */
  updateAllUnlock(isRunning: boolean): void {
    this.showButton(!isRunning);
    this.unschedule(this.watch);
    if (isRunning) this.schedule(this.watch, 1);
    if (this.paging?.isFilled) this.paging.updateView();
  }

  updateAllUnlockBtn(): void {
    const fill = this.unlockFill?.get(Sprite);
    if (fill) fill.fill = { way: 'right', share: Math.min(AllUnlock.videos / FULL, 1) };
  }

  /** Whoever comes back from a level is offered all of them. */
  judgeOpenAllUnlock(): void {
    if (User.getTempData('isBack') && AllUnlock.isOffered && !AllUnlock.isRunning) Popup.show(PopupConst.LimitTimePlay);
    User.setTempData('isBack', false);
  }

  private showButton(isWanted: boolean): void {
    if (this.allUnlockBtn) this.allUnlockBtn.active = isWanted && AllUnlock.isOffered && !isOpenEdition();
  }

  /** By the clock on the wall: it also runs while nobody sees the game. */
  private readonly watch = (): void => {
    if (AllUnlock.left() <= 0) this.periodEnds();
  };

  private readonly periodEnds = (): void => {
    AllUnlock.end();
    Event.emit(EventConst.updateAllUnlock, false);
    this.updateAllUnlockBtn();
  };
}
