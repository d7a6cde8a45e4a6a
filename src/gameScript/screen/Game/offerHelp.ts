/** Somebody who keeps losing is offered help by friends, a few times a day; an ad takes its place then. */
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Platform, Popup, User } from '../../../framework/services.ts';
import { levelInfo } from '../../report.ts';

const HELPS_A_DAY = 2;

export function offerHelp(): void {
  const { lv } = levelInfo();
  const today = User.get(UserData.cryHelpTimes) ?? 0;
  const helped = User.getTempData(TempData.cryHelpList) ?? [];
  if (today >= HELPS_A_DAY || helped.includes(lv)) {
    Platform.showInsert();
    return;
  }
  User.setTempData(TempData.cryHelpList, [...helped, lv]);
  User.set(UserData.cryHelpTimes, today + 1);
  Popup.show(PopupConst.CRY_HELP);
}
