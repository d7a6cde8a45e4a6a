/** Native feeds of the OPPO channel of the Android app. */
import { Platform } from '../services.ts';

export const OPPOAndroidAd = {
  /** The full-screen feed of the idle loop. */
  showInterstitialFeed(): void {
    if (!Platform.isNoAD) Platform.getPlatform().showInterstitialFeed();
  },
  removeInterstitialFeed: (): void => Platform.removeInterstitialFeed(),
  /** The feed below an open popup. */
  showLargeFeed: (): void => Platform.showLargeFeed(),
  removeLargePicFeed: (): void => Platform.removeLargePicFeed(),
  showBannerFeed: (): void => Platform.showBannerFeed(),
};
