/** Where the players' own levels will be. */
import { instantiate, type Prefab } from '../../../engine/scene/prefab.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { Event, Scene } from '../../../framework/services.ts';
import { reportCode } from '../../report.ts';

/**
 * Fills the node `level` with the prefab it was given when the screen loads, and returns to the
 * main scene on the back event.
 */
export class Ugc extends BaseUI {
  levelPrefab: Prefab | undefined;

  override onLoad(): void {
    super.onLoad();
    reportCode('page016');
    // Without a prefab or a `level` node nothing is added, and no error is raised.
    if (this.levelPrefab) this.dict.level?.addChild(instantiate(this.levelPrefab));
  }

  override onEnable(): void {
    Event.on(EventConst.CLICK_BACK, this.clickBack, this);
  }

  clickBack(): void {
    if (!Scene.isBusy) Scene.loadScene(SceneConst.MAIN);
  }
}
