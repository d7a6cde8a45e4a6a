/** Adapter of the Huawei quick game: the player logs in there, and the banner stands at the foot of the safe area. */
import { QuickGame } from './QuickGame.ts';

const BANNER = { width: 360, height: 57 } as const;

export class HW extends QuickGame {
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
}
