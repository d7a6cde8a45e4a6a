/** A tap on a stage in a list: into the level, or to whatever stands before it. */
import { EventConst } from '../framework/constant/EventConst.ts';
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { Audio, BMS, Event, game, Popup, Scene, User } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';
import { AllUnlock } from './AllUnlock.ts';
import { Progress } from './Progress.ts';
import { countPlace, hasLimited, isLimited, isOpenEdition, selectStage } from './stages.ts';

/** 'sold' = closed, and bought with coins of its own. */
export type Access = 'open' | 'closed' | 'sold';

export function accessTo(theme: number, row: ThemeRow): Access {
  if (Progress.isUnlocked(theme, row)) return 'open';
  if (hasLimited() && isLimited(row)) return 'sold';
  return AllUnlock.isRunning || isOpenEdition() ? 'open' : 'closed';
}

/** `position` is the stage's place in the list shown, from 1; `isMain` tells that the list is not that of the limited stages. */
export function enterStage(theme: number, row: ThemeRow, position: number, isMain = true): void {
  if (Scene.isBusy) return;
  selectStage(theme, row, position);
  countPlace().catch((error) => game.host.log('warn', `[stages] the place was not found: ${error}`));
  const warns = String(row.tag) === '3';
  const access = accessTo(theme, row);
  if (access !== 'open') {
    Audio.playEffect('locked');
    User.setTempData('isTerror', warns);
    if (access === 'sold') Popup.show(PopupConst.LimitedLevelUnlock, { isMain });
    else Popup.show(PopupConst.VideoUnlock);
    return;
  }
  Audio.playEffect('click');
  if (warns && BMS.checkKey('isTerror')) {
    Popup.show(PopupConst.TerrorTip);
    return;
  }
  if (isOpenEdition()) Event.emit(EventConst.checkFullAd);
  Scene.loadScene(SceneConst.GAME);
}
