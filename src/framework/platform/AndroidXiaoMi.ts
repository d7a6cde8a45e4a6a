/** Adapter of the Xiaomi channel of the Android app: its ad kit calls back by a name of its own. */
import type { PlainEvent } from '../constant/GameEvents.ts';
import { Android, BRIDGE, codeOf, RETURN } from './Android.ts';
import type { RewardCallback } from './BasePlatform.ts';

export class AndroidXiaoMi extends Android {
  /** The video has run to its end. */
  _canReward = false;

  /**
   * Replaces the parent's names altogether, as `super.bindEvents` is not called. The parent's
   * constructor runs this before `_canReward` gets its initial value, so the flag may be used
   * inside the callbacks but not set up here.
   */
  override bindEvents(): void {
    const { channel, host } = this.services;
    // `name` is what the app calls and `event` what the game hears. A call of
    // `onUserCloseInterstitialFeed` is emitted as `onInterstitialFeedRemove`, while the app's own
    // `onInterstitialFeedRemove` is merely logged.
    const passed = (event: PlainEvent, name: string = event) => ({
      [name]: () => {
        host.log('info', `[platform] ${name}`);
        channel.emit(event);
      },
    });
    // These get empty functions, so the app finds something to call under each name.
    const nothing = [
      ...['onInterstitialShowFail', 'onFeedShow', 'onFeedShowFail', 'onFeedClose', 'onBannerShow'],
      ...['onBannerShowFailed', 'onBannerRemove', 'onBannerFeedShow', 'onBannerFeedShowFailed', 'onBannerFeedRemove'],
      ...['onLargeFeedShow', 'onLargeFeedShowFailed', 'onLargeFeedRemove', 'onInterstitialFeedClick'],
    ];
    this.offer({
      xiaomiAdCallback: {
        onRewardVideoShow: () => {
          this._canReward = false;
          this.hush(true);
        },
        onRewardVideoComplete: () => {
          this._canReward = true;
        },
        onRewardVideoClose: () => {
          this.hush(false);
          // After a complete video the answer is `watched`, 0.2 s later. Otherwise it is `closed`
          // with 0 seconds, which calls back immediately; that is why the sound resumes first.
          this.onRewardAdCallBack(this._canReward ? 'adCompleted' : 'adSkipped', this._canReward ? RETURN : 0);
          this._canReward = false;
        },
        onRewardVideoFail: () => {
          this._canReward = false;
          this.hush(false);
          this.onRewardAdCallBack('adsVideoFail');
        },
        onInterstitialShow: () => this.hush(true),
        onInterstitialClose: () => this.hush(false),
        ...passed('onInterstitialFeedShow'),
        ...passed('onInterstitialFeedShowFailed'),
        ...passed('onInterstitialFeedRemove', 'onUserCloseInterstitialFeed'),
        ...this.noted(
          'onInterstitialFeedRemove',
          'onInterstitialClick',
          'onUserCloseBannerFeed',
          'onUserCloseLargeFeed',
        ),
        ...Object.fromEntries(nothing.map((name) => [name, () => {}])),
      },
    });
  }

  /** Takes the same words as the app's other channels. */
  onRewardAdCallBack(word: string, seconds = 0): void {
    const code = codeOf(word);
    // Code 0 is a valid answer, hence the comparison with `undefined`; words that end nothing are
    // ignored.
    if (code !== undefined) this.answer(code, seconds);
  }

  override showRewardAds(done: RewardCallback): void {
    // No word handler is installed here, because the answer comes through `xiaomiAdCallback`.
    this.ask(done, () => this.javaCall('showRewardVideo', '()V'));
  }
  javaCall(method: string, signature: string, ...args: unknown[]): void {
    this.call(BRIDGE, method, signature, ...args);
  }
  setNativeAdId(id: string): void {
    this.javaCall('saveNativeAdPosId', '(Ljava/lang/String;)V', id);
  }
  override showBannerFeed(): void {
    this.javaCall('showBannerFeed', '()V');
  }
  override removeBannerFeed(): void {
    this.javaCall('removeBannerFeed', '()V');
  }
}
