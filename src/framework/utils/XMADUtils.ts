/** Native feeds of the Xiaomi channel of the Android app. */
import { Platform } from '../services.ts';

export const XMAD = {
  showBannerFeed: (): void => Platform.showBannerFeed(),
  removeBannerFeed(): void {
    Platform.removeBannerFeed();
    Platform.hideBanner();
  },
};
