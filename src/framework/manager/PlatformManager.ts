/** The one way to the host: which edition runs, and every call that the host's adapter answers. */
import type { Node } from '../../engine/scene/Node.ts';
import { type BaseConfig, EPlatform, PlatformConfig } from '../constant/PlatformConst.ts';
import {
  type AdapterServices,
  type BannerOptions,
  type BasePlatform,
  type BlockAdOptions,
  type CodeCallback,
  once,
  type RewardCallback,
} from '../platform/BasePlatform.ts';
import { detectPlatform } from '../platform/detectPlatform.ts';

/**
 * Calls go to a single adapter, chosen during construction: the detected id picks the edition, and
 * the edition names the adapter's class. On top of plain forwarding the class keeps two pieces of
 * state. `isNoAD` stops certain show calls before they reach the adapter, and `bannerAdCounter`
 * spaces banners out. Code that calls `instance` directly bypasses both.
 */
export class PlatformManager {
  /**
   * A value to start from; `judgePlatform` overwrites it before the constructor returns.
   */
  id: EPlatform = EPlatform.WEB;
  /**
   * `config` and `instance` carry no initial value because the constructor fills both through
   * `startInit`.
   */
  config!: BaseConfig;
  instance!: BasePlatform;
  isNoAD = false;
  /** Seconds since a banner was last hidden. */
  bannerAdCounter = 0;

  constructor(private readonly services: AdapterServices) {
    this.startInit();
  }

  /** Finds the host, takes its edition, makes its adapter. */
  startInit(): void {
    // The order matters: the id selects the edition, and the edition supplies the adapter's class.
    // A second run replaces the adapter but keeps `isNoAD` and `bannerAdCounter`.
    this.judgePlatform();
    this.config = new PlatformConfig[this.id]();
    this.instance = new this.config.platformClass(this.services);
    // The adapter's constructor is given the services only; the edition is handed over here,
    // before any call is forwarded to it.
    this.instance.setConfig(this.config);
  }

  judgePlatform(): void {
    const { host } = this.services;
    this.id = detectPlatform(host.system, (text) => host.log('info', `[platform] ${text}`));
  }

  /** The settings of the edition that runs. */
  getConfig(): BaseConfig {
    return this.config;
  }
  is(platform: EPlatform): boolean {
    return this.id === platform;
  }
  getPlatform(): BasePlatform {
    return this.instance;
  }

  /** Without ads, interstitials and banners of every kind stay away; videos that pay for something are still there. */
  setNoAd(flag: boolean): void {
    // Set before anything is hidden, so a guarded show call set off by the hiding is already
    // refused.
    this.isNoAD = flag;
    // Passing false only lifts the block; nothing that was hidden is shown again.
    if (!flag) return;
    // Goes through the method of this class, so the banner interval starts over as well.
    this.hideBanner();
    this.removeBannerFeed();
    this.removeLargePicFeed();
  }

  // --- rewarded videos, interstitials, banners --------------------------------------------------

  /** Shows a video; only the code 0 grants what it pays for. However often the host answers, `done` is called once. */
  showRewardAds(done: RewardCallback): void {
    this.instance.showRewardAds(once(done));
  }
  /** The host's own video, where `showRewardAds` may be replaced by another ad. */
  showRewardAds_xiaomi(done: RewardCallback): void {
    this.showRewardAds(done);
  }
  showInsert(): void {
    if (!this.isNoAD) this.instance.showInsert();
  }
  /** Does nothing while banners are off or the last one was hidden too recently; then `done` is not called. */
  showBanner(options: BannerOptions = { id: '' }, done?: CodeCallback): void {
    const { BMS, host } = this.services;
    // `isbanner` is looked up at each call, because the service's answer may replace the built-in
    // value during the run. A value of 0, an empty text or an unknown key counts as off.
    if (this.isNoAD || !BMS.checkKey('isbanner')) return;
    // The counter starts at 0, so the interval also applies before the first banner. With an
    // interval of 30, a call at 29.9 is refused and one at 30 goes through.
    if (this.bannerAdCounter < BMS.getKey('bannerAdIntervals')) {
      host.log('info', '== banner cd中，无法触发');
      return;
    }
    // Showing leaves the counter alone; only hiding resets it. A second call without a hide in
    // between therefore reaches the adapter too.
    this.instance.showBanner(options, done);
  }
  hideBanner(argument?: unknown): void {
    this.instance.hideBanner(argument);
    // Reset even when no banner was showing, so every hide starts the wait again: with an interval
    // of 30 and the counter at 40, a hide followed at once by a show is refused.
    this.bannerAdCounter = 0;
  }

  // --- handed on as they are --------------------------------------------------------------------

  showBlockAds(options: BlockAdOptions, done?: CodeCallback): void {
    this.instance.showBlockAds(options, done);
  }
  taInit(userId: string): void {
    this.instance.taInit(userId);
  }
  /**
   * `properties` is text that is already serialised; `ReportManager` passes JSON, which is "{}"
   * for an event without properties.
   */
  report(name: string, properties: string): void {
    this.instance.report(name, properties);
  }
  login(): Promise<void> {
    // The adapter's own promise is returned, so a rejection reaches the caller.
    return this.instance.login();
  }
  signIn(): void {
    this.instance.signIn();
  }
  showAdDebugger(): void {
    this.instance.showAdDebugger();
  }
  clickAdJump(): void {
    this.instance.clickAdJump();
  }
  hideNativeAds(): void {
    this.instance.hideNativeAds();
  }
  destroyInsert(): void {
    this.instance.destroyInsert();
  }
  hideBlockAds(): void {
    this.instance.hideBlockAds();
  }
  showAppBoxAds(): void {
    this.instance.showAppBoxAds();
  }
  hideAppBoxAds(): void {
    this.instance.hideAppBoxAds();
  }
  hideNativeAdvanceBigBanner(): void {
    this.instance.hideNativeAdvanceBigBanner();
  }
  hideInsertBannerImg(): void {
    this.instance.hideInsertBannerImg();
  }
  stopRecordCap(): void {
    this.instance.stopRecordCap();
  }
  showMoreGame(): void {
    this.instance.showMoreGame();
  }
  showSplash(): void {
    this.instance.showSplash();
  }
  removeBannerFeed(): void {
    this.instance.removeBannerFeed();
  }
  gameComment(): void {
    this.instance.gameComment();
  }
  hideCustomAd1(): void {
    this.instance.hideCustomAd1();
  }
  hideCustomAd2(): void {
    this.instance.hideCustomAd2();
  }
  hideCustomAd(): void {
    this.instance.hideCustomAd();
  }
  hideCustomAd_1(): void {
    this.instance.hideCustomAd_1();
  }
  hideCustomAd_2(): void {
    this.instance.hideCustomAd_2();
  }
  showBoxPortalAd(): void {
    this.instance.showBoxPortalAd();
  }
  changeBlockAdsPos(argument?: unknown): void {
    this.instance.changeBlockAdsPos(argument);
  }
  share(argument?: unknown): void {
    this.instance.share(argument);
  }
  startRecordCap(argument?: unknown): void {
    this.instance.startRecordCap(argument);
  }
  /**
   * `setNoAd` calls this without an argument, so adapters have to cope with undefined here.
   */
  removeLargePicFeed(argument?: unknown): void {
    this.instance.removeLargePicFeed(argument);
  }
  removeInterstitialFeed(argument?: unknown): void {
    this.instance.removeInterstitialFeed(argument);
  }
  showBannerFeed(argument?: unknown): void {
    // Only `isNoAD` holds this back; the `isbanner` switch and the interval of `showBanner` do not
    // apply.
    if (!this.isNoAD) this.instance.showBannerFeed(argument);
  }
  showBannerFeed2(argument?: unknown): void {
    if (!this.isNoAD) this.instance.showBannerFeed2(argument);
  }
  showCustomAd(argument?: unknown): void {
    this.instance.showCustomAd(argument);
  }
  showNativeAdvanceBigBanner(argument?: unknown, flag = false): void {
    if (!this.isNoAD) this.instance.showNativeAdvanceBigBanner(argument, flag);
  }
  showInsertBannerImg(argument?: unknown, flag = false): void {
    if (!this.isNoAD) this.instance.showInsertBannerImg(argument, flag);
  }
  showLargeFeed(argument?: unknown, number = 0): void {
    if (!this.isNoAD) this.instance.showLargeFeed(argument, number);
  }
  shareRecordCap(done: CodeCallback): void {
    // `done` is passed on without the `once` wrapper that `showRewardAds` uses, so the adapter
    // decides how often it runs.
    this.instance.shareRecordCap(done);
  }
  follow(done: CodeCallback): void {
    this.instance.follow(done);
  }
  getShareStatus(): number | null {
    return this.instance.getShareStatus();
  }
  showPrivacyPolicy(): void {
    this.instance.showPrivacyPolicy();
  }
  showCustomAd1(at: Node): void {
    this.instance.showCustomAd1(at);
  }
  showCustomAd2(at: Node): void {
    this.instance.showCustomAd2(at);
  }
  showCustomAd_1(unitId: string, onHide?: () => void): void {
    this.instance.showCustomAd_1(unitId, onHide);
  }
  showCustomAd_2(unitId: string, argument?: unknown): void {
    this.instance.showCustomAd_2(unitId, argument);
  }
}
