/** Adapter of the WeChat mini game: videos, sharing, and how long the player stayed. */
import { Analytics } from './Analytics.ts';
import { type AdapterServices, RewardCode, type RewardResult } from './BasePlatform.ts';
import type { HostAd, ShareData } from './hostApi.ts';
import { MiniGame, MusicBreak } from './MiniGame.ts';

/** Milliseconds away from which on the player is taken to have shared. */
const SHARED = 3000;

export class WX extends MiniGame {
  /** When the game was last hidden, in milliseconds since the epoch. */
  time: number | undefined;
  ta: Analytics;
  _block: HostAd | undefined;
  _block2: HostAd | undefined;
  _block3: HostAd | undefined;
  _appBox: HostAd | undefined;
  _gridAd1: HostAd | undefined;
  _gridAd2: HostAd | undefined;
  protected override readonly needsUnit = false;
  private readonly music: MusicBreak;

  constructor(services: AdapterServices) {
    super(services, 'wx');
    const { host, globals, channel } = services;
    host.log('info', '微信');
    this.music = new MusicBreak(services);
    this.ta = new Analytics(host.system);
    this.sdk.showShareMenu?.({ withShareTicket: true });
    this.sdk.onShareTimeline?.(() => this.getShareData());
    this.sdk.onShareAppMessage?.(() => this.getShareData());
    this.sdk.onHide?.(() => {
      this.time = host.now();
      const Duration = Math.floor(this.time / 1000) - globals.start_in_time;
      channel.emit('gamelog_Thinking', 'Leave_Game', { Duration });
    });
    this.sdk.onShow?.(() => {
      if (host.now() - (this.time ?? 0) >= SHARED) channel.emit('shareSuc');
    });
  }

  getShareData(): ShareData {
    return { title: '妈说她没进过我房间，你信吗？' };
  }

  override share(): void {
    this.sdk.shareAppMessage?.(this.getShareData());
  }

  override taInit(userId: string): void {
    this.ta.login(userId);
  }

  override report(name: string, properties: string): void {
    this.ta.setSuperProperties({ version: this._config?.version });
    this.ta.track(name, JSON.parse(properties));
  }

  protected override videoStarts(): void {
    this.music.begin();
    this.services.channel.emit('ad_show');
  }

  protected override videoEnds(code: RewardResult): void {
    if (code === RewardCode.watched) this.services.channel.emit('addVideoTimes');
    this.music.end();
  }

  override hideBlockAds(): void {
    this.drop('_block');
  }
  hideBlockAds2(): void {
    this.drop('_block2');
  }
  hideBlockAds3(): void {
    this.drop('_block3');
  }
  override hideAppBoxAds(): void {
    this.drop('_appBox');
  }
  override hideCustomAd1(): void {
    this.drop('_gridAd1');
  }
  override hideCustomAd2(): void {
    this.drop('_gridAd2');
  }

  private drop(name: '_block' | '_block2' | '_block3' | '_appBox' | '_gridAd1' | '_gridAd2'): void {
    this[name]?.destroy();
    this[name] = undefined;
  }
}
