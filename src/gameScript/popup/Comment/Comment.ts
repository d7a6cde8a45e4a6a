/** Asks for a rating with stars; good ones may also be given in the store. */
import { Button } from '../../../engine/parts/Button.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { BMS, Platform, TipManager, User } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';
import { Stars } from './Stars.ts';

/**
 * Collects a rating, records that one was given and passes high ones on to Platform.gameComment.
 * Stars keeps the count and reports a tap through onChoose, which unlocks the confirm button;
 * define then reads the count back from Stars.
 */
export class Comment extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('define', this.define);
    const stars = this.dict.stars?.get(Stars);
    if (stars) {
      stars.onChoose = () => {
        this.allow(true);
        this.show('hand', false);
      };
    }
    this.allow(false);
    const delay = BMS.getKey('evaluatebtndelay');
    // Without a delay the button for giving up stays visible from the start; otherwise it is
    // hidden until the delay has passed.
    if (!delay) return;
    this.show('giveUpBtn', false);
    this.scheduleOnce(() => this.show('giveUpBtn', true), delay);
  }

  define(): void {
    const count = this.dict.stars?.get(Stars)?.count ?? 0;
    if (!count) return;
    User.set(UserData.IS_COMMENT, 1);
    this.close();
    TipManager.show('谢谢你，我们都看到了');
    // With a threshold of 4, four and five stars go on to the platform, while three end with the
    // thanks.
    if (count >= BMS.getKey('evaluatestar')) Platform.gameComment();
  }

  /** Without a star there is nothing to confirm. */
  private allow(isAllowed: boolean): void {
    const made = this.dict.define?.get(Button);
    if (made) made.disabled = !isAllowed;
    this.show('notYet', !isAllowed);
  }
}
