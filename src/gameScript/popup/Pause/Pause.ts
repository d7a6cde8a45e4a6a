/** Holds the level: the player goes on, skips it, or leaves it. */
import { LevelEvent } from '../../../common/contract.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { BMS, Event, game, Platform, Scene, User } from '../../../framework/services.ts';
import { reportCode, reportEvent, reportLevel } from '../../report.ts';
import { isOpenEdition } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Stops the level's timer on loading and offers three ways out. Going on sends restoreTime,
 * skipping asks for a video and then announces the win, and leaving loads the stage selection.
 * Only going on starts the timer again.
 */
export class Pause extends ShellPopup {
  /** The player is on the way out. */
  private isBack = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('continueBtn', this.continueBtn);
    this.bind('jumpBtn', this.jumpBtn);
    this.bind('leaveBtn', this.leaveBtn);
    Event.emit(EventConst.StopTimer);
    // The temporary mark tells that the level is already won, and then the skip is taken away.
    if (User.getTempData(TempData.IS_WIN)) this.offerNoSkip();
  }

  continueBtn(): void {
    if (isUvd()) Event.emit(EventConst.checkFullAd);
    // The popup closes before the time runs on, so the level does not count while it is still
    // covered.
    this.close();
    Event.emit(EventConst.restoreTime);
  }

  /**
   * The win is announced only from the callback of a watched video; until then the popup stays
   * open and the timer stopped.
   */
  jumpBtn(): void {
    const watched = () => {
      reportEvent(ShuShuConst.reward_btn, { scene: 'skip' });
      this.close();
      game.channel.emit(LevelEvent.winShown);
    };
    this.videos.ask({ watched });
  }

  leaveBtn(): void {
    // A second tap while the scene loads would report the return twice.
    if (this.isBack) return;
    this.isBack = true;
    if (isUvd()) Event.emit(EventConst.checkFullAd);
    reportEvent(ShuShuConst.Level_Return);
    reportCode('btn013');
    reportLevel('Level_Return');
    if (isOpenEdition() && BMS.checkKey('BackFullAD')) Event.emit(EventConst.checkFullAd);
    // Set before the scene is loaded, so the mark is there when the stage selection starts.
    User.setTempData('isBack', true);
    Scene.loadScene(SceneConst.StageSelect);
  }

  /** A level that is won already has nothing left to pass. */
  private offerNoSkip(): void {
    this.show('jumpBtn', false);
    this.write('text', '这一关已经通过，走了也算数');
    // With the skip button hidden, the leave button moves to the middle.
    if (this.dict.leaveBtn) this.dict.leaveBtn.x = 0;
  }
}

/**
 * Decided by the text uvd anywhere in the configured version; such versions send checkFullAd both
 * on going on and on leaving.
 */
const isUvd = (): boolean => Platform.getConfig().version.includes('uvd');
