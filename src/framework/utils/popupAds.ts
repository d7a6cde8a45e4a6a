/** The ad that stands below an open popup: each edition has its own, and closing takes all of them away. */
import { EPlatform } from '../constant/editionOptions.ts';
import { SceneConst, type SceneName } from '../constant/SceneConst.ts';
import { Platform, Scene } from '../services.ts';
import { OPPOAndroidAd } from './OPPOAndroidAdUtils.ts';
import { OPPOMiniAD } from './OPPOMiniADUtils.ts';
import { XMAD } from './XMADUtils.ts';

/** Screens that show the Xiaomi channel's feed by themselves keep it when a popup closes. */
const WITH_FEED: readonly SceneName[] = [SceneConst.StageSelect, SceneConst.MAIN];

/** Call it when the popup opens. */
export function showPopupAd(): void {
  if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.showBannerFeed();
  else if (Platform.is(EPlatform.OPPO_ANDROID)) OPPOAndroidAd.showLargeFeed();
  else if (Platform.is(EPlatform.OPPO)) OPPOMiniAD.showLargeFeed();
  else Platform.showBanner();
}

/** Call it when the popup closes. */
export function hidePopupAds(): void {
  if (Platform.is(EPlatform.OPPO_ANDROID)) OPPOAndroidAd.removeLargePicFeed();
  if (Platform.is(EPlatform.XIAOMI_ANDROID) && !WITH_FEED.includes(Scene.getCurrentScene()))
    Platform.removeBannerFeed();
  Platform.hideBanner();
  Platform.hideNativeAds();
  Platform.hideCustomAd1();
  Platform.hideCustomAd2();
  Platform.hideCustomAd_1();
  Platform.hideCustomAd_2();
}
