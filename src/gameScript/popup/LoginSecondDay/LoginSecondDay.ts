/** Whoever comes back while all levels are open may keep them open for another day. */
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { BMS, game, User } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { endPeriod, extendPeriod, timeLeft } from '../ExtendTime/ExtendTime.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Two clocks run here. One ends the unlocked period when its time is up; the other, if configured,
 * closes the popup after some seconds. A watched video extends the period by 24 hours and closes
 * the popup.
 */
export class LoginSecondDay extends ShellPopup {
  protected override readonly hasAd = true;
  /** Seconds until it closes by itself. */
  private left = BMS.getKey('UALboxtimer');

  override onLoad(): void {
    super.onLoad();
    this.bind('24Btn', this._24Btn);
    this.bind('noBtn', this.close);
    this.write('time', timeLeft());
    const expire = () => {
      endPeriod();
      this.close();
    };
    // A period that is already over gives a negative rest, which is raised to 0 so that it expires
    // without a wait.
    this.scheduleOnce(expire, Math.max(AllUnlock.left(), 0));
    this.show('surplusTime', this.left > 0);
    // With a setting of 0 or less there is no countdown: its label is hidden and tick is not
    // scheduled.
    if (this.left <= 0) return;
    this.tellLeft();
    this.schedule(this.tick, 1);
  }

  _24Btn(): void {
    const watched = () => {
      game.channel.emit('gamelog_Thinking', ShuShuConst.reward_btn, { scene: 'extend24h_nextday' });
      User.set(UserData.isUseSecondDayAddTime, true);
      extendPeriod(24);
      this.close();
    };
    this.videos.ask({ watched, always: true });
  }

  private readonly tick = (): void => {
    // The countdown stands still during a video, so the popup does not close beneath it.
    if (this.videos.isBusy) return;
    this.left--;
    this.tellLeft();
    if (this.left <= 0) this.close();
  };

  private tellLeft(): void {
    this.write('surplusTime', `${Math.max(this.left, 0)}秒后自动关闭页面`);
  }
}
