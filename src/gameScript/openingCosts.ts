/** What opening a new level costs and offers, beside the level itself: stamina, a first key, an ad of one host. */
import { EventConst } from '../framework/constant/EventConst.ts';
import { EPlatform } from '../framework/constant/editionOptions.ts';
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { TempData, UserData } from '../framework/constant/UserConst.ts';
import { BMS, Event, game, Platform, Popup, User } from '../framework/services.ts';
import { levelInfo, reportCode } from './report.ts';
import { Stamina } from './Stamina.ts';

/** How far the block ad stands above the middle of the host's window, in its pixels. */
const AD_ABOVE = 250;

/** What the WeChat host tells about its window. */
interface WeChat {
  getSystemInfoSync?(): { windowHeight: number };
}

/** Takes the stamina for a new level. Too little opens an offer; the level is played all the same. */
export function payStamina(): void {
  if (!Stamina.isOn || Stamina.infiniteLeft() > 0) return;
  if (Stamina.payLevel()) {
    Event.emit(EventConst.POWER_UPDATE);
    offerFirstKeys();
    return;
  }
  User.setTempData(TempData.POWER_TYPE, 0);
  const isEndlessOffered = BMS.checkKey('WuxianTiLi');
  reportCode(isEndlessOffered ? 'page008' : 'page009');
  Popup.show(isEndlessOffered ? PopupConst.INFINITE_POWER : PopupConst.POWER_SHORTAGE);
}

/** Three keys for a video, at one level of the main theme, to players who have never used any. */
function offerFirstKeys(): void {
  const { mode, lv } = levelInfo();
  if (User.get(UserData.hasUseKey) || mode !== 0 || lv !== BMS.getKey('keyVideo')) return;
  User.setTempData(TempData.current_key_type, 1);
  Popup.show(PopupConst.SHOP);
}

/** The block ad of the WeChat host, from some level on and by chance. */
export function showBlockAd(): void {
  if (!Platform.is(EPlatform.WX) || levelInfo().lv < BMS.getKey('lvinys5x5lv')) return;
  if (getIsMistakeByChance(BMS.getKey('lvinys5x5chance'))) askBlockAd(Platform.getConfig().blockID);
}

export function askBlockAd(id: string): void {
  const window = (game.host.system.globals.wx as WeChat | undefined)?.getSystemInfoSync?.();
  if (!window) return;
  const hideCb = () => Platform.hideBlockAds();
  Platform.showBlockAds({ top: window.windowHeight / 2 - AD_ABOVE, left: 0, id, hideCb }, (code) => {
    if (code !== 0) hideCb();
  });
}

/** True with a chance given in percent. */
export const getIsMistakeByChance = (chance: number): boolean => game.host.random() * 100 < chance;
