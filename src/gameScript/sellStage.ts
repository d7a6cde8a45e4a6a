/** A locked stage was paid for: it is written down, and opens at once; a horror stage after its warning. */
import type { Component } from '../engine/scene/Component.ts';
import { EventConst } from '../framework/constant/EventConst.ts';
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { BMS, Event, game, Popup, Scene, User } from '../framework/services.ts';
import { AllUnlock } from './AllUnlock.ts';
import { Progress } from './Progress.ts';
import { pageChosen, stagePlayed } from './stages.ts';

/** `popup` sells the selected stage: call what this answers once it is paid for. When the popup is closed by then, the player stays where he is. */
export function sellStage(popup: Component): () => void {
  const inOrder = !pageChosen();
  const place = stagePlayed();
  // told below, if it is ever paid for
  place.catch(() => {});
  const open = async () => {
    const { theme, rows, at } = await place;
    const row = rows[at];
    if (row) Progress.unlock(theme, row, inOrder);
    // a card that is still to be seen takes its lock off
    if (!popup.enabled) Event.emit(EventConst.updateAllUnlock, AllUnlock.isRunning);
    else if (User.getTempData('isTerror') && BMS.checkKey('isTerror')) Popup.show(PopupConst.TerrorTip);
    else Scene.loadScene(SceneConst.GAME);
  };
  return () => void open().catch((error) => game.host.log('error', `[unlock] the stage did not open: ${error}`));
}
