/** Asks the player to log in with the host's account. Without it the game does not begin. */
import { instantiate } from '../../../engine/scene/prefab.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { LoginType } from '../../../framework/constant/editionOptions.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { Platform, Res, Scene } from '../../../framework/services.ts';
import { isMarked, Mark } from '../../../framework/utils/deviceMarks.ts';
import { PrivacyPolicy } from '../PrivacyPolicy/PrivacyPolicy.ts';

/**
 * A login leads to loggedIn, which enters the stage selection directly or, without the consent
 * mark, through the privacy policy. A refusal or failure only hides the dialog, so the player can
 * try again.
 */
export class Login2 extends BaseUI {
  /** The dialog is put away; a tap anywhere brings it back. */
  private isHidden = false;

  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('yesBtn', this.clickLogin);
    this.addBtnOn('noBtn', this.clickCancel);
    this.addBtnOn('mask', this.clickShowContent);
  }

  clickLogin(): void {
    // For this login type nothing waits for a result here: signIn is called and the dialog stays
    // as it is.
    if (Platform.getConfig().loginType === LoginType.HWAndriod) Platform.signIn();
    else
      Platform.login().then(
        () => this.loggedIn(),
        () => this.clickCancel(),
      );
  }

  clickCancel(): void {
    this.reveal(false);
  }

  /**
   * While the dialog is up, a tap on the mask does nothing.
   */
  clickShowContent(): void {
    if (this.isHidden) this.reveal(true);
  }

  private loggedIn(): void {
    const enter = () => Scene.loadScene(SceneConst.StageSelect);
    this.reveal(false);
    if (isMarked(Mark.consented)) {
      enter();
      return;
    }
    // The policy gets enter as its callback, so the scene change is left to it. If its prefab does
    // not load, the dialog stays hidden and a tap brings it back for another try.
    Res.load('prefab/popup/PrivacyPolicy').then(
      (prefab) => this.node.addChild(instantiate(prefab)).get(PrivacyPolicy)?.open(enter),
      () => this.clickCancel(),
    );
  }

  private reveal(isShown: boolean): void {
    this.isHidden = !isShown;
    const { content, mask } = this.dict;
    if (content) content.active = isShown;
    // The mask turns transparent but stays active, because it has to catch the tap that brings the
    // dialog back.
    if (mask) mask.opacity = isShown ? 255 : 0;
  }
}
