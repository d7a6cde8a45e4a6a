/** Opens the players' own levels for a video, once and for all. */
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { Scene, User } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Sells the way into the players' own levels for a video. The unlock is stored as soon as the
 * video was watched, even if the popup has closed by then; only the change of scene needs it still
 * open.
 */
export class UnlockUgc extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('videoBtn', this.clickVideo);
  }

  clickVideo(): void {
    const watched = () => {
      User.set(UserData.isUnlockUgc, 1);
      if (this.enabled) Scene.loadScene(SceneConst.UGC);
    };
    this.videos.ask({ watched, always: true });
  }
}
