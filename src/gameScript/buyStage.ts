/** A locked stage was paid for: it is written down, and opens at once; a horror stage after its warning. */
import type { Component } from '../engine/scene/Component.ts';
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { BMS, game, Popup, Scene, User } from '../framework/services.ts';
import { Progress } from './Progress.ts';
import { pageChosen, stagePlayed } from './stages.ts';

/** `popup` sold the selected stage; once it is closed the player stays where he is. */
export function buyStage(popup: Component): void {
  stagePlayed()
    .then(({ theme, rows, at }) => {
      const row = rows[at];
      if (row) Progress.unlock(theme, row, !pageChosen());
      if (!popup.enabled) return;
      if (User.getTempData('isTerror') && BMS.checkKey('isTerror')) Popup.show(PopupConst.TerrorTip);
      else Scene.loadScene(SceneConst.GAME);
    })
    .catch((error) => game.host.log('error', `[unlock] the stage did not open: ${error}`));
}
