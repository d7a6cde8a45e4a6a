/**
 * Asks for the player's consent before the game begins. A refusal changes nothing: the popup stays and points at the way on.
 * Opened again from a menu it is there to be read, and closes.
 */
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { PrivacyPolicyType } from '../../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { Platform, Popup } from '../../../framework/services.ts';
import { Mark, setMark } from '../../../framework/utils/deviceMarks.ts';
import { leave } from '../../../framework/utils/popupMotion.ts';

/** Given as data when nothing has to be agreed to. */
export const TO_READ = 'to read';

/** From a menu: an app has a page of its own for it. */
export function showPrivacy(): void {
  if (Platform.getConfig().privacyPolicyType === PrivacyPolicyType.NATIVE) Platform.showPrivacyPolicy();
  else Popup.show(PopupConst.PRIVACY_POLICY, TO_READ);
}

export class PrivacyPolicy extends BaseUI {
  private done: () => void = () => {};

  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('yesBtn', this.accept);
    this.addBtnOn('noBtn', this.refuse);
    if (this._data === TO_READ) this.showToRead();
  }

  /** Calls `done` once the player has accepted. */
  open(done: () => void): void {
    this.done = done;
  }

  private showToRead(): void {
    this.show('noBtn', false);
    this.show('hint', false);
    this.write('yesBtn', '我知道了');
    if (this.dict.yesBtn) this.dict.yesBtn.x = 0;
  }

  private accept(): void {
    if (this._data === TO_READ) {
      Popup.close(this.node);
      return;
    }
    setMark(Mark.consented);
    const { done } = this;
    this.done = () => {};
    leave(this.node);
    done();
  }

  private refuse(): void {
    const { hint } = this.dict;
    if (!hint) return;
    hint.stopTweens();
    const shake = hint.tween().to(0.05, { x: -6 }).to(0.05, { x: 6 });
    hint.tween().repeat(shake, 3).to(0, { x: 0 }).start();
  }
}
