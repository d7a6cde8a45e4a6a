/** Adapter of the iOS app: while an ad is on, the game stands still. */
import { type AdapterServices, type RewardCallback, RewardCode } from './BasePlatform.ts';
import { NativeApp } from './NativeApp.ts';

const APP = 'AppController';

export class IOS extends NativeApp {
  constructor(services: AdapterServices) {
    super(services);
    services.host.log('info', 'ios');
    this.bindEvents();
  }

  bindEvents(): void {
    const { system } = this.services.host;
    // `hear` receives the words for every ad, so this one handler stays in place and is not
    // exchanged per request.
    this.offer({ iOSSendMsg: (word: string) => this.hear(word) });
    // The earlier handler is kept and called first, so whoever listened before still hears of the
    // change. Coming back to the front resumes the game even if no end word arrived; going to the
    // back pauses nothing here.
    const before = system.onVisibility;
    system.onVisibility = (hidden) => {
      before?.(hidden);
      if (!hidden) this.pause(false);
    };
  }

  override gainIOSBMSVersion(): string {
    // Outside the app the call gives `undefined`, which becomes an empty string; that is still
    // emitted and returned.
    const version = String(this.call(APP, 'gainIOSBMSVersion') ?? '');
    this.services.host.log('info', `获得版本号 ${version}`);
    this.services.channel.emit('version-update', version);
    return version;
  }
  override gainGameState(state: number): void {
    this.call(APP, 'gainGameState:', state);
  }

  override showRewardAds(done: RewardCallback): void {
    this.log('showRewardAds');
    this.ask(done, () => this.call(APP, 'showAds'));
  }
  override showBanner(): void {
    this.log('showBanner');
    this.call(APP, 'showBannerAds1');
  }
  override hideBanner(): void {
    this.log('hideBanner');
    this.call(APP, 'hiddenBanner');
  }
  override showInsert(): void {
    this.log('showInsert');
    this.call(APP, 'fullscreenAds');
  }
  override report(name: string, properties: string): void {
    // Each colon in the method name stands for one argument, so the two values must keep this
    // order.
    this.call(APP, 'customTrackerWithName:andDictString:', name, properties);
  }
  override gameComment(): void {
    this.call(APP, 'onCommentBtn');
  }
  override showAdDebugger(): void {
    this.call(APP, 'showMediationDebugger');
  }

  /** The app expects this text back, whatever it said. */
  private hear(word: string): 'abcd' {
    if (word === 'playAds') this.pause(true);
    // Resuming precedes the answers below, which call back at once, so the callback finds the game
    // running. `playAdsEnd` only resumes: a waiting request stays open until one of the `reward`
    // words comes.
    if (word === 'playAdsEnd' || word === 'rewardPlayEnd' || word === 'rewardPlayNotEnd') this.pause(false);
    if (word === 'rewardPlayEnd') this.answer(RewardCode.watched);
    if (word === 'rewardPlayNotEnd') this.answer(RewardCode.closed);
    return 'abcd';
  }

  private pause(isPaused: boolean): void {
    this.services.stage.paused = isPaused;
    this.services.Audio.setMusicMute(isPaused ? 1 : 0);
  }

  private log(what: string): void {
    this.services.host.log('info', `[platform] [IosPlatform] ${what}`);
  }
}
