/** Asks for the player's consent before the game begins. A refusal changes nothing: the popup stays and points at the way on. */
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { Mark, setMark } from '../../../framework/utils/deviceMarks.ts';
import { leave } from '../../../framework/utils/popupMotion.ts';

export class PrivacyPolicy extends BaseUI {
  private done: () => void = () => {};

  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('yesBtn', this.accept);
    this.addBtnOn('noBtn', this.refuse);
  }

  /** Calls `done` once the player has accepted. */
  open(done: () => void): void {
    this.done = done;
  }

  private accept(): void {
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
