/** Adapter of the OPPO channel of the Android app: it answers by words alone, and the game takes a moment to come back. */
import { Android, BRIDGE, codeOf } from './Android.ts';
import { RewardCode } from './BasePlatform.ts';
import type { WordHandler } from './NativeApp.ts';

const MOMENT = 0.1;

export class AndroidOPPO extends Android {
  override readonly rewardCallBack: WordHandler = (word) => this.onRewardAdCallBack(word);

  override showInterstitialFeed(): void {
    this.feed('showInterstitialFeed');
  }
  override removeInterstitialFeed(): void {
    this.feed('removeInterstitialFeed');
  }
  override showLargeFeed(): void {
    this.feed('showLargeFeed');
  }
  override removeLargePicFeed(): void {
    this.feed('removeLargePicFeed');
  }
  override showBannerFeed(): void {
    this.feed('showBannerFeed');
  }
  override removeBannerFeed(): void {
    this.feed('removeBannerFeed');
  }

  private feed(method: string): void {
    this.call(BRIDGE, method, '()V');
  }

  onRewardAdCallBack(word: string): void {
    const { stage, channel } = this.services;
    const code = codeOf(word);
    if (code !== undefined) {
      this.listen();
      this.answer(code, MOMENT);
    }
    stage.root.after(MOMENT, () => {
      if (word === 'rewardVideoSuccess') this.hush(true);
      if (code === undefined) return;
      this.hush(false);
      if (code === RewardCode.failed) channel.emit('adsVideoFail');
    });
  }
}
