/** Custom ads of the vivo quick game. */
import { Platform } from '../services.ts';

export const VIVOAD = {
  showCustomAd_1: (): void => Platform.showCustomAd_1(Platform.getConfig().customAd_topImg_bottomText),
};
