/** Adapter of the Android app. Videos are answered by the ad kit's notices, or by words. */
import type { PlainEvent } from '../constant/GameEvents.ts';
import { type AdapterServices, type CodeCallback, type RewardCallback, RewardCode } from './BasePlatform.ts';
import { NativeApp, type WordHandler } from './NativeApp.ts';

export const BRIDGE = 'SdkBridge';
const APP = 'AppActivity';
/** Seconds after a notice in which the game comes back to the front. */
export const RETURN = 0.2;

const silent: WordHandler = () => {};

/**
 * Two routes lead back to a waiting request: the named notices offered in `bindEvents`, and the
 * words that arrive at `iOSSendMsg`. Both end in `answer`, where the `once` wrapper lets just the
 * first one through. So when `videoFinish` answers after 0.2 s and a watched `onRewardVideoClose`
 * after 0.4 s, the second changes nothing.
 */
export class Android extends NativeApp {
  /** The video has run to its end. */
  _isGetReward = false;
  nativeAdvanceBigBannerCallBack: (() => void) | undefined;
  nativeInsertBannerImgCallBack: CodeCallback | undefined;
  /** Picture interstitials that are open. */
  nativeInsertBannerImgTotal = 0;

  constructor(services: AdapterServices) {
    super(services);
    this.bindEvents();
  }

  bindEvents(): void {
    const { channel, stage } = this.services;
    const soon = (event: PlainEvent) => () => stage.root.after(0, () => channel.emit(event));
    this.offer({
      videoFinish: () => this.answer(RewardCode.watched, RETURN),
      videoUnfinish: () => this.answer(RewardCode.closed, RETURN),
      videoError: () => this.answer(RewardCode.failed, RETURN),
      androidSignInSuc: soon('androidSignInSuc'),
      androidSignInClose: soon('androidSignInClose'),
      unionSdkCallback: this.unionSdkCallback,
      ...this.noted('bannerShow', 'bannerShow_err', 'clickBanner', 'insetVideoSuccess', 'rewardVideoSuccess'),
    });
  }

  override showRewardAds(done: RewardCallback): void {
    this.ask(done, () => {
      // The handler must be in place before the call, since the app may speak as soon as it is
      // called. Without a bridge `ask` answers `notOffered` and neither step runs.
      this.listen(this.rewardCallBack);
      this.call(BRIDGE, 'showRewardVideo', '()V');
    });
  }
  override showInsert(): void {
    this.services.host.log('info', '[platform] [AndroidPlatform] showInsert');
    this.listen(this.insertCallBack);
    // The signature declares one string, so an edition without an `insertID` passes an empty one.
    this.call(APP, 'showInsertBanner', '(Ljava/lang/String;)V', this._config?.insertID ?? '');
  }
  override showPrivacyPolicy(): void {
    this.services.host.log('info', '[platform] [AndroidPlatform] showPrivacyPolicy');
    this.call(APP, 'lookPrivacyPolicy', '()V');
  }
  override signIn(): void {
    this.call(BRIDGE, 'signIn', '()V');
  }

  /** Who hears the app's next words. */
  protected listen(handler: WordHandler = silent): void {
    // There is a single slot: a new handler replaces the last, and the silent one keeps the name
    // callable.
    this.offer({ iOSSendMsg: handler });
  }

  readonly insertCallBack: WordHandler = (word) => {
    this.services.host.log('info', word === 'adSkipped' ? '中途播放' : `[platform] ${word}`);
    // `adSkipped` leaves the handler listening; any other word ends it.
    if (word !== 'adSkipped') this.listen();
  };

  readonly rewardCallBack: WordHandler = (word) => {
    if (word === 'rewardVideoSuccess') this.hush(true);
    const code = codeOf(word);
    if (code === undefined) return;
    // Resetting comes before the answer, which calls back at once here: a callback that asks for
    // another video installs its own handler, and a later reset would silence it.
    this.listen();
    this.hush(false);
    this.answer(code);
  };

  private get unionSdkCallback() {
    return {
      onRewardVideoShow: () => {
        this.hush(true);
        // Clears what an earlier video left, so that a close counts as watched only if
        // `onRewardVideoComplete` came in between.
        this._isGetReward = false;
      },
      onRewardVideoComplete: () => {
        this._isGetReward = true;
      },
      onRewardVideoClose: () => {
        this.hush(false);
        // a video that was watched is answered after two such times
        if (this._isGetReward) this.answer(RewardCode.watched, 2 * RETURN);
        else this.answer(RewardCode.closed, RETURN);
        this._isGetReward = false;
      },
      onRewardVideoFail: () => {
        this.hush(false);
        this.answer(RewardCode.failed, RETURN);
        this._isGetReward = false;
      },
      onInterstitialShow: () => this.hush(true),
      onInterstitialClose: () => this.hush(false),
      onNativeAdvanceBigBannerShow: () => {
        const told = this.nativeAdvanceBigBannerCallBack;
        // Forgotten before it is called, so the callback may register a successor without losing
        // it.
        this.nativeAdvanceBigBannerCallBack = undefined;
        told?.();
      },
      onInsertBannerImgClose: () => {
        const told = this.nativeInsertBannerImgCallBack;
        this.nativeInsertBannerImgCallBack = undefined;
        // A close with nothing counted stays at 0 instead of going to -1; with two open, one
        // remains.
        this.nativeInsertBannerImgTotal = Math.max(0, this.nativeInsertBannerImgTotal - 1);
        told?.(0);
      },
      ...this.noted('onRequestPermissionsSuccess', 'onRequestPermissionsFail', 'onRequestFailAndNeverAsk'),
      ...this.noted('onPrivacyAccept', 'onPrivacyReject', 'onFeedRenderSuccess', 'onFeedRenderFail'),
      ...this.noted('onSplashShow', 'onSplashClose', 'onUnionSdkInitSuccess'),
    };
  }
}

/** The code that a word stands for. */
export function codeOf(word: string) {
  // `watched` is 0, so callers have to compare the result with `undefined` and not test its truth.
  // `rewardVideoSuccess` gives `undefined`, as it does not end the video.
  if (word === 'adCompleted') return RewardCode.watched;
  if (word === 'adSkipped') return RewardCode.closed;
  return word === 'adsVideoFail' ? RewardCode.failed : undefined;
}
