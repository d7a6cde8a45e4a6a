/** Brings the pictures of the level that will most likely be played next, while the player still looks at something else. */
import { Hold } from '../engine/assets/Assets.ts';
import { game } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';

export class NextLevel {
  /** One level at a time stays in memory for it. */
  private readonly hold = new Hold();
  private wanted = '';

  async bring(row: ThemeRow | undefined): Promise<void> {
    if (!row) return;
    const folder = `f${Math.abs(Number(row.stageID))}`;
    const { assets } = game.stage;
    this.wanted = folder;
    await assets?.preload(folder);
    this.hold.take(assets, folder);
    if (this.wanted !== folder) this.hold.take(assets, this.wanted);
  }

  /** Its player went another way, or is in it. */
  leave(): void {
    this.wanted = '';
    this.hold.take(undefined, '');
  }
}
