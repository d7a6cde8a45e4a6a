/** What all mini-game hosts have in common: one rewarded video that is asked again and again, a banner, an interstitial. */
import {
  type AdapterServices,
  type BannerOptions,
  BasePlatform,
  type CodeCallback,
  type RewardCallback,
  RewardCode,
  type RewardResult,
} from './BasePlatform.ts';
import type { AdError, AdOptions, HostAd, MiniHost } from './hostApi.ts';

/** The interstitial cannot be used again after this error. */
const USED_UP = 1003;
/** Seconds that a host may take to bring a video. */
const PATIENCE = 10;

export abstract class MiniGame extends BasePlatform {
  readonly sdk: MiniHost;
  _rewardAds: HostAd | undefined;
  /** Whoever waits for the video; forgotten once answered. */
  _rewardAdsCb: RewardCallback | undefined;
  _rewardHasShow = false;
  _rewardHasLoad = false;
  _banner: HostAd | undefined;
  _insert: HostAd | undefined;
  private insertIsAwaited = false;
  /** Game time of the latest request, and how many there were. */
  private askedAt = 0;
  private asked = 0;

  constructor(services: AdapterServices, name: string) {
    super(services);
    this.sdk = (services.host.system.globals[name] as MiniHost | undefined) ?? {};
  }

  getInstance(): MiniHost {
    return this.sdk;
  }

  // --- rewarded videos --------------------------------------------------------------------------

  override showRewardAds(done: RewardCallback): void {
    if (!this.sdk.createRewardedVideoAd) this.turnAway(done, RewardCode.notOffered);
    else if (this.needsUnit && !this._config?.rewardID) this.turnAway(done, RewardCode.noUnit);
    else if (this._rewardAdsCb && !this.servesLatest && !this.isGivenUp) this.turnAway();
    else this.request(done);
  }

  /** Whether a host without a unit id is not even asked. */
  protected readonly needsUnit: boolean = true;
  /** Whether a request takes the place of one that still waits; else it is ignored. */
  protected readonly servesLatest: boolean = false;

  protected turnAway(done?: RewardCallback, code: RewardResult = RewardCode.failed): void {
    done?.(code);
  }
  /** The host is asked for a video. */
  protected videoRequested(): void {}
  protected videoLoaded(): void {}
  /** The video is about to cover the game. */
  protected videoStarts(_wasThere: boolean): void {}
  protected videoShown(): void {}
  /** The game is back, whatever became of the video. */
  protected videoEnds(_code: RewardResult): void {}

  /** A host that has brought nothing for so long has forgotten the request: the next one must not wait for it. */
  private get isGivenUp(): boolean {
    return !this._rewardHasShow && this.services.stage.time - this.askedAt > PATIENCE;
  }

  private request(done: RewardCallback): void {
    const { time } = this.services.stage;
    const isOnScreen = this._rewardAdsCb && this._rewardHasShow && time - this.askedAt <= PATIENCE;
    this._rewardAdsCb = done;
    // Its end answers whoever has asked last.
    if (isOnScreen) return;
    this.askedAt = time;
    this.asked++;
    this._rewardHasShow = false;
    this._rewardAds ??= this.makeVideo();
    const ad = this._rewardAds;
    if (this._rewardHasLoad) {
      this.play(ad, true);
      return;
    }
    this.videoRequested();
    this.attempt(ad, () => ad.load());
  }

  private makeVideo(): HostAd {
    const ad = this.make('createRewardedVideoAd', this.unit(this._config?.rewardID)) as HostAd;
    this.videoRequested();
    ad.onLoad(() => {
      this._rewardHasLoad = true;
      this.videoLoaded();
      // the host may load the next video by itself: nobody has asked for that one
      if (!this._rewardHasShow && this._rewardAdsCb) this.play(ad, false);
    });
    ad.onClose((how) => {
      this._rewardHasLoad = false;
      this.answer(how?.isEnded ? RewardCode.watched : RewardCode.closed);
    });
    ad.onError((error) => this.fail(ad, error));
    return ad;
  }

  private play(ad: HostAd, wasThere: boolean): void {
    this._rewardHasShow = true;
    this.videoStarts(wasThere);
    this.attempt(
      ad,
      () => ad.show(),
      () => this.videoShown(),
    );
  }

  /** A rejection counts for the request that it belongs to, and for no later one. */
  private attempt(ad: HostAd, run: () => Promise<unknown> | undefined, then = () => {}): void {
    const { asked } = this;
    Promise.resolve()
      .then(run)
      .then(then)
      .catch((error: AdError) => {
        if (this._rewardAdsCb && this.asked === asked) this.fail(ad, error);
      });
  }

  private fail(ad: HostAd, error: AdError): void {
    this._rewardHasLoad = false;
    this.note('rewarded video', error);
    if (this._rewardAds === ad) this.videoBroke(ad);
    this.answer(RewardCode.failed);
  }

  /** A video that failed is asked again; a host may want a new one instead. */
  protected videoBroke(_ad: HostAd): void {}

  private answer(code: RewardResult): void {
    const done = this._rewardAdsCb;
    this._rewardAdsCb = undefined;
    if (!done) return;
    done(code);
    this.videoEnds(code);
  }

  // --- banner and interstitial ------------------------------------------------------------------

  override showBanner({ id }: BannerOptions = {}, done?: CodeCallback): void {
    const { bannerID } = this._config ?? {};
    if (!bannerID || this._banner) return;
    const ad = this.make('createBannerAd', { ...this.unit(id || bannerID), style: this.bannerStyle() });
    if (!ad) return;
    this._banner = ad;
    ad.onError((error) => this.note('banner', error));
    Promise.resolve(ad.show()).then(
      () => done?.(0),
      (error: AdError) => {
        this.note('banner', error);
        done?.(1);
      },
    );
  }

  protected bannerStyle(): Record<string, number> {
    return {};
  }

  override hideBanner(): void {
    this._banner?.destroy();
    this._banner = undefined;
  }

  override showInsert(): void {
    const { insertID } = this._config ?? {};
    if (!insertID) return;
    this.insertIsAwaited = true;
    const held = this._insert;
    if (held) {
      Promise.resolve(held.load()).then(
        () => this.playInsert(held),
        (error: AdError) => this.note('interstitial', error),
      );
      return;
    }
    const ad = this.make('createInterstitialAd', this.unit(insertID));
    if (!ad) return;
    this._insert = ad;
    const drop = () => {
      if (this._insert === ad) this.destroyInsert();
    };
    ad.onLoad(() => this.playInsert(ad));
    ad.onClose(drop);
    ad.onError((error) => {
      this.note('interstitial', error);
      if (error.errCode === USED_UP) drop();
    });
  }

  /** Hosts tell twice that it is there; it is shown once. */
  private playInsert(ad: HostAd): void {
    if (!this.insertIsAwaited || this._insert !== ad) return;
    this.insertIsAwaited = false;
    Promise.resolve(ad.show()).catch((error: AdError) => this.note('interstitial', error));
  }

  override destroyInsert(): void {
    this._insert?.destroy();
    this._insert = undefined;
  }

  // --- tools of the adapters --------------------------------------------------------------------

  protected make(factory: AdFactoryName, options: AdOptions): HostAd | undefined {
    return this.sdk[factory]?.(options);
  }

  protected unit(id = ''): AdOptions {
    return { adUnitId: id };
  }

  protected note(what: string, error: unknown): void {
    this.services.host.log('info', `[platform] ${what}: ${JSON.stringify(error) ?? error}`);
  }
}

type AdFactoryName = Extract<keyof MiniHost, `create${string}`>;

/** The shell's music ends for a video and begins again after it; a level's is only not heard. */
export class MusicBreak {
  private bgm: string | undefined;

  constructor(private readonly services: AdapterServices) {}

  begin(): void {
    const { Audio } = this.services;
    this.bgm = Audio.musicPlaying;
    if (this.bgm) Audio.stopMusic();
    Audio.setMusicMute(1);
  }

  end(): void {
    const { Audio } = this.services;
    Audio.setMusicMute(0);
    Audio.playMusic(this.bgm);
    this.bgm = undefined;
  }
}
