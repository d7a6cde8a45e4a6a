/** How long all levels stay open, and two ways to make it longer. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { Event, game, TipManager } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Shows how long the unlock of all levels still lasts and lengthens it, by 8 hours at once or by
 * 24 after a video. Both ways meet in extend, which also closes the popup. If the time runs out
 * while the popup is open, a timer ends the period and closes it.
 */
const HOUR = 3600;

export class ExtendTime extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('noBtn', this.close);
    this.bind('8Btn', () => this.extend(8));
    this.bind('24Btn', this._24Btn);
    // A period already over counts as 0, so the timer gets no negative delay.
    const left = Math.max(AllUnlock.left(), 0);
    this.write('time', timeLeft());
    this.scheduleOnce(() => {
      endPeriod();
      this.close();
    }, left);
  }

  _24Btn(): void {
    const watched = () => {
      // Without a level: none is being played.
      game.channel.emit('gamelog_Thinking', ShuShuConst.reward_btn, { scene: 'extend24h' });
      this.extend(24);
    };
    this.videos.ask({ watched, always: true });
  }

  private extend(hours: number): void {
    extendPeriod(hours);
    this.close();
  }
}

/**
 * Seconds become hours with one decimal: 5400 left are shown as 1.5.
 */
export const timeLeft = (): string => `还剩${(Math.max(AllUnlock.left(), 0) / HOUR).toFixed(1)}小时过期`;

export function extendPeriod(hours: number): void {
  AllUnlock.extend(hours * HOUR);
  TipManager.show(`全部解锁已延长${hours}小时`);
  game.channel.emit('checkAllUnlock');
}

export function endPeriod(): void {
  TipManager.show('全部解锁已过期');
  AllUnlock.end();
  Event.emit(EventConst.updateAllUnlock, false);
}
