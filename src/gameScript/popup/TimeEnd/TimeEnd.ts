/** The level's time is over: a video gives more, or the level begins anew. */
import { LevelEvent } from '../../../common/contract.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { BMS, Event, game } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

export class TimeEnd extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', this.noBtn);
    this.write('time', `延长${BMS.getKey('AddTime')}秒`);
    this.ring();
  }

  override onEnable(): void {
    super.onEnable();
    // A move that had already lost the level begins it anew, with all its time.
    game.channel.on(LevelEvent.lost, () => this.close(), this);
  }

  yesBtn(): void {
    const watched = () => {
      // a level that was begun anew meanwhile keeps its time
      Event.emit(this.enabled ? EventConst.extendTime : EventConst.addTime);
      this.close();
    };
    this.videos.ask({ scene: 'endaddtime', watched });
  }

  noBtn(): void {
    this.close();
    game.channel.emit(LevelEvent.lost);
  }

  private ring(): void {
    const { clock, ringing } = this.dict;
    if (!clock || !ringing) return;
    const swing = clock.tween().to(0.04, { angle: 7 }).to(0.08, { angle: -7 }).to(0.04, { angle: 0 });
    const show = (isShown: boolean) => () => {
      ringing.active = isShown;
    };
    const once = clock.tween().call(show(true)).repeat(swing, 4).call(show(false)).delay(1.36);
    clock.tween().repeat(once).start();
  }
}
