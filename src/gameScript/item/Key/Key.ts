/** The counter of keys, which pay for tips and skips. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { Event, Popup, User } from '../../../framework/services.ts';
import { Counter } from './Counter.ts';

/**
 * Ties the stored number of keys to the counter: one event lets a gain fly in, the other shows a
 * loss and sends a key to the pressed button.
 */
export class Key extends Counter {
  /**
   * Five keys gained send three pictures, and the first tells +5.
   */
  protected readonly most = 3;

  override onEnable(): void {
    super.onEnable();
    // Registered with this as target, which Counter's onDisable needs to remove them.
    Event.on(EventConst.KEY_EFFECT, this.gained, this);
    Event.on(EventConst.KEY_UPDATE, this.keysSpent, this);
  }

  protected count(): number {
    return User.get(UserData.KEY) ?? 0;
  }

  protected clickSelf(): void {
    Popup.show(PopupConst.SHOP);
  }

  private keysSpent(): void {
    this.spent();
    this.payButton();
  }
}
