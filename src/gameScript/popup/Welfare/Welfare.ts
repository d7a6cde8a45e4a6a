/** A free unlock for everybody who comes back on another day, once. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { Audio, Event, game, TipManager, User } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Locks or pays out a gift by two saved values. While `PlayDays` is below 2, or missing and so
 * read as 1, `onLoad` greys the button and a tap only brings a tip.
 */
export class Welfare extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', this.close);
    this.show('lock', this.isLocked);
    if (!this.isLocked) return;
    for (const [part, face] of [
      ['base', 'button-grey'],
      ['face/plate', 'button-grey-face'],
    ] as const) {
      // A button is drawn from two sprites, so both need the grey picture; a part that is not
      // there is skipped.
      const plate = this.dict.yesBtn?.child(part)?.get(Sprite);
      if (plate) plate.source = face;
    }
  }

  private get isLocked(): boolean {
    return (User.get(UserData.PlayDays) ?? 1) < 2;
  }

  yesBtn(): void {
    if (this.isLocked) {
      TipManager.show('明天才能领取奖励');
      return;
    }
    this.close();
    // The popup is closed by now in either case. The mark is set before the count goes up, so
    // another tap ends here and adds nothing.
    if (User.get(UserData.IsReceive)) return;
    User.set(UserData.IsReceive, 1);
    User.set(UserData.FreeUnlockTimes, (User.get(UserData.FreeUnlockTimes) ?? 0) + 1);
    Audio.playEffect('reward');
    TipManager.show('免费解锁关卡次数+1');
    Event.emit(EventConst.hideWelfareBtn);
    game.channel.emit('gamelog_Thinking', 'NextDay_Reward', { state: 'collect' });
  }
}
