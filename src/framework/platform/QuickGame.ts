/** What the quick games of phone makers have in common: videos silence the music, and there are two custom ads, of which a new one takes the old one's place. */
import type { AdapterServices } from './BasePlatform.ts';
import type { HostAd } from './hostApi.ts';
import { MiniGame, MusicBreak } from './MiniGame.ts';

/** Where the upper custom ad begins, as a share of the screen's height. */
const TOP = 352 / 1334;

export class QuickGame extends MiniGame {
  customAd_1: HostAd | undefined;
  customAd_2: HostAd | undefined;
  hideCb: (() => void) | undefined;
  private readonly music: MusicBreak;

  constructor(services: AdapterServices) {
    super(services, 'qg');
    this.music = new MusicBreak(services);
  }

  protected override videoStarts(): void {
    this.music.begin();
  }

  protected override videoEnds(): void {
    this.music.end();
  }

  override showCustomAd_1(unitId = '', onHide?: () => void): void {
    if (!this.sdk.createCustomAd) return;
    this.hideCustomAd_1();
    this.hideCb = onHide;
    this.customAd_1 = this.make('createCustomAd', { ...this.unit(unitId), style: this.customStyle() });
    const { channel } = this.services;
    this.present(
      this.customAd_1,
      () => channel.emit('onInterstitialFeedShow'),
      () => channel.emit('onInterstitialFeedShowFailed'),
    );
  }

  protected customStyle(): Record<string, number> {
    return { top: (this.sdk.getSystemInfoSync?.().screenHeight ?? 0) * TOP };
  }

  override showCustomAd_2(unitId = ''): void {
    if (!this.sdk.createCustomAd) return;
    this.hideCustomAd_2();
    this.customAd_2 = this.make('createCustomAd', this.unit(unitId));
    this.present(this.customAd_2);
  }

  override hideCustomAd_1(): void {
    this.customAd_1 = dismissed(this.customAd_1);
  }

  override hideCustomAd_2(): void {
    this.customAd_2 = dismissed(this.customAd_2);
  }

  private present(ad: HostAd | undefined, shown = () => {}, failed = () => {}): void {
    ad?.onError((error) => this.note('custom ad', error));
    Promise.resolve(ad?.show()).then(shown, (error) => {
      this.note('custom ad', error);
      failed();
    });
  }
}

function dismissed(ad: HostAd | undefined): undefined {
  ad?.hide?.();
  ad?.destroy();
}
