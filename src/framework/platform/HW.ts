/** Adapter of the Huawei quick game: the player logs in there, and the banner stands at the foot of the safe area. */
import type { AdapterServices } from './BasePlatform.ts';
import { MiniGame, MusicBreak } from './MiniGame.ts';

const BANNER = { width: 360, height: 57 } as const;

export class HW extends MiniGame {
  private readonly music: MusicBreak;

  constructor(services: AdapterServices) {
    super(services, 'qg');
    this.music = new MusicBreak(services);
  }

  /** A host that has no login lets everybody in. */
  override login(): Promise<void> {
    return new Promise((success, fail) => {
      if (this.sdk.login) this.sdk.login({ success, fail });
      else success();
    });
  }

  protected override bannerStyle(): Record<string, number> {
    const height = this.sdk.getSystemInfoSync?.().safeArea?.height ?? 0;
    return { top: height - BANNER.height, left: 0, ...BANNER };
  }

  protected override videoStarts(): void {
    this.music.begin();
  }

  protected override videoEnds(): void {
    this.music.end();
  }
}
