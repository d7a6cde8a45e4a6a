/** Adapter of the OPPO channel of the Android app: it answers by words alone, and the game takes a moment to come back. */
import { Android, BRIDGE, codeOf } from './Android.ts';
import { RewardCode } from './BasePlatform.ts';
import type { WordHandler } from './NativeApp.ts';

const MOMENT = 0.1;

export class AndroidOPPO extends Android {
  override readonly rewardCallBack: WordHandler = (word) => this.onRewardAdCallBack(word);

  override showInterstitialFeed(): void {
    this.tell('showInterstitialFeed');
  }
  override removeInterstitialFeed(): void {
    this.tell('removeInterstitialFeed');
  }
  override showLargeFeed(): void {
    this.tell('showLargeFeed');
  }
  override removeLargePicFeed(): void {
    this.tell('removeLargePicFeed');
  }
  override showBannerFeed(): void {
    this.tell('showBannerFeed');
  }
  override removeBannerFeed(): void {
    this.tell('removeBannerFeed');
  }

  /** The maker's own shop of games. */
  override showMoreGame(): void {
    this.tell('showMoreGame');
  }

  private tell(method: string): void {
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
