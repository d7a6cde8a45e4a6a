/** Adapter of the WeChat mini game: videos, sharing, and how long the player stayed. */
import type { Node } from '../../engine/scene/Node.ts';
import { Analytics } from './Analytics.ts';
import {
  type AdapterServices,
  type BlockAdOptions,
  type CodeCallback,
  RewardCode,
  type RewardResult,
} from './BasePlatform.ts';
import { type HostAd, SHARED_TITLE, type ShareData } from './hostApi.ts';
import { MiniGame, MusicBreak } from './MiniGame.ts';

/**
 * Names of the fields that `place` fills and `drop` empties. Each holds one ad at most, and a new
 * kind of ad needs both a field and its name here.
 */
type Placed = '_block' | '_block2' | '_block3' | '_appBox' | '_gridAd1' | '_gridAd2';
type Style = Readonly<Record<string, number>>;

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
      // `start_in_time` is in seconds, hence the division: hidden at 160 900 ms after a start at
      // 100, it reports 160 - 100 = 60. It counts from the start of the game, not from the last
      // return, so each hide reports a larger total that includes time spent away.
      const Duration = Math.floor(this.time / 1000) - globals.start_in_time;
      channel.emit('gamelog_Thinking', 'Leave_Game', { Duration });
    });
    this.sdk.onShow?.(() => {
      // Time away is the only test: a long enough absence emits `shareSuc` whether or not `share`
      // was called before it.
      if (host.now() - (this.time ?? 0) >= SHARED) channel.emit('shareSuc');
    });
  }

  /**
   * The host's own share menu, the timeline and `share` all take their card from here.
   */
  getShareData(): ShareData {
    return { title: SHARED_TITLE };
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
    // Paired with `music.end` in `videoEnds`, which runs for every code and not only for a watched
    // video.
    this.music.begin();
    this.services.channel.emit('ad_show');
  }

  protected override videoEnds(code: RewardResult): void {
    if (code === RewardCode.watched) this.services.channel.emit('addVideoTimes');
    this.music.end();
  }

  // --- ads that lie over the game -----------------------------------------------------------------

  override showBlockAds({ top, left, id, hideCb }: BlockAdOptions, done?: CodeCallback): void {
    // An empty id falls back to the configured one as well, which `??` would not do.
    this.place('_block', id || this._config?.blockID, { top, left }, done, hideCb);
  }
  override showCustomAd1(at?: Node): void {
    this.placeBeside('_gridAd1', at);
  }
  override showCustomAd2(at?: Node): void {
    this.placeBeside('_gridAd2', at);
  }

  /** The node's place in the host's window, which counts from its upper left corner. */
  private placeBeside(name: Placed, node?: Node): void {
    const { windowWidth = 0, windowHeight = 0 } = this.sdk.getSystemInfoSync?.() ?? {};
    // Without a node or a window width no place can be worked out; the call then ends without
    // touching an ad already in the slot.
    if (!node || !windowWidth) return;
    const { x, y } = node.toWorld();
    // Window pixels per stage unit, used for both axes. World positions count from the middle with
    // y upwards, so y is subtracted. In a 375 by 667 window on a stage 750 wide the scale is 0.5,
    // and a node at (100, 200) gives top 333.5 - 100 = 233.5 and left 187.5 + 50 = 237.5.
    const scale = windowWidth / this.services.stage.width;
    this.place(name, this._config?.blockID, { top: windowHeight / 2 - y * scale, left: windowWidth / 2 + x * scale });
  }

  /** 0 = it shows; any other code: there is none. */
  private place(name: Placed, id: string | undefined, style: Style, done?: CodeCallback, closed = () => {}): void {
    // The old ad goes first, even when no new one can be made: a failed call leaves the slot
    // empty.
    this.drop(name);
    const ad = id ? this.make('createCustomAd', { ...this.unit(id), style }) : undefined;
    if (!ad) {
      done?.(1);
      return;
    }
    this[name] = ad;
    // Closing only tells the caller. The ad stays in its slot until the next `place` or hide
    // destroys it.
    ad.onClose(() => closed());
    // Only noted, since `done` is answered by the outcome of `show` alone; answering here too
    // could call it twice for one failure.
    ad.onError((error) => this.note('block ad', error));
    Promise.resolve(ad.show()).then(
      () => done?.(0),
      () => done?.(1),
    );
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

  private drop(name: Placed): void {
    // An empty slot is left as it is, so hiding twice or before anything was shown does no harm.
    this[name]?.destroy();
    this[name] = undefined;
  }
}
