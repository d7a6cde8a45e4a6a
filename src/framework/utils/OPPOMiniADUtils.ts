/** Ads of the OPPO quick game. A custom ad may stand in for a video there. */
import { EPlatform } from '../constant/editionOptions.ts';
import { type RewardCallback, RewardCode } from '../platform/BasePlatform.ts';
import { BMS, game, Platform } from '../services.ts';

/** What the custom ad tells of itself. */
const TOLD = { shown: 'onInterstitialFeedShow', failed: 'onInterstitialFeedShowFailed' } as const;

export const OPPOMiniAD = {
  /** Whoever waits while a custom ad stands in for a video. */
  sucCB_video: undefined as RewardCallback | undefined,

  /** Whether the operator has this host show a custom ad in place of videos. */
  get replacesVideo(): boolean {
    const hasUnit = Boolean(Platform.getConfig().customAd_topImg_bottomText);
    return Platform.is(EPlatform.OPPO) && hasUnit && !BMS.checkKey('isCheck') && BMS.checkKey('videoEx');
  },

  /** Calls back only when the reward is earned. */
  showRewardVideo(done: RewardCallback): void {
    game.host.log('info', `[isCheck-视频] ${BMS.checkKey('isCheck')}`);
    if (this.replacesVideo) {
      game.host.log('info', '视频变成插屏');
      this.standIn(done);
    } else
      Platform.showRewardAds_xiaomi((code) => {
        if (code === RewardCode.watched) done(code);
      });
  },

  /** The reward is earned once the ad is on the screen. */
  standIn(done: RewardCallback): void {
    const { channel } = game;
    const settle = (isShown: boolean) => {
      channel.offTarget(this);
      const earned = this.sucCB_video;
      this.sucCB_video = undefined;
      if (isShown) earned?.(RewardCode.watched);
    };
    channel.offTarget(this);
    this.sucCB_video = done;
    channel.on(TOLD.shown, () => settle(true), this);
    channel.on(TOLD.failed, () => settle(false), this);
    Platform.removeLargePicFeed();
    Platform.showCustomAd_1(Platform.getConfig().customAd_topImg_bottomText, () => {});
  },

  /** A whole number between the two; the share of the way is chance unless it is given. */
  randomNum(least: number, most: number, share?: number): number {
    return least + Math.round((share || game.host.random()) * (most - least));
  },

  /** This host has no feed below a popup. */
  showLargeFeed(): void {},
};
