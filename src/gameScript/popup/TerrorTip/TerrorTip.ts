/** Warns of a level that may frighten: the player enters or passes it. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { Event, game, Popup, Scene, User } from '../../../framework/services.ts';
import { placeAfter, recordWin, selectAt, stagePlayed } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

export class TerrorTip extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', () => {
      this.noBtn().catch((error) => game.host.log('error', `[terror] the level was not passed: ${error}`));
    });
    const { content } = this.dict;
    const shake = content?.tween().by(0.05, { x: -6 }).by(0.05, { x: 6 });
    if (content && shake) content.tween().delay(0.25).repeat(shake, 3).start();
  }

  yesBtn(): void {
    if (User.getTempData('winTerror')) {
      User.setTempData('winTerror', false);
      Event.emit(EventConst.CLICK_NEXT);
      Popup.hideAll();
    } else Scene.loadScene(SceneConst.GAME);
  }

  /** Goes to the stage after the one that was warned of. After a win that is the next one, else the selected one. */
  async noBtn(): Promise<void> {
    const place = await stagePlayed();
    const warned = User.getTempData('winTerror') ? placeAfter(place, place.at) : place.at;
    User.setTempData('winTerror', false);
    recordWin(place, warned);
    if (!(await selectAt(place, placeAfter(place, warned)))) {
      Scene.loadScene(SceneConst.StageSelect);
      return;
    }
    Event.emit(EventConst.UPDATE_IS_UNLOCK_TIP);
    Scene.loadScene(SceneConst.GAME);
  }
}
