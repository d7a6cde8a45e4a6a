/** Where textures go that nothing shows any more. */
import type { RenderGroup, Texture, TextureSource } from 'pixi.js';

export class Bin {
  private hasNew = false;

  throwAway(...gone: readonly (Texture | TextureSource)[]): void {
    for (const one of gone) one.destroy();
    this.hasNew = true;
  }

  /**
   * The renderer remembers which textures it draws together, also one that has since been replaced by another of them,
   * and stumbles over it once it is gone. So it has to think anew before the next frame.
   */
  empty(drawn: RenderGroup | null | undefined): void {
    if (this.hasNew) rethink(drawn);
    this.hasNew = false;
  }
}

/** Makes the renderer plan anew how it draws what is below. */
export function rethink(group: RenderGroup | null | undefined): void {
  if (!group) return;
  group.structureDidChange = true;
  for (const child of group.renderGroupChildren) rethink(child);
}
