/** A picture taken of a node. It stays on the graphics card, so that taking it never holds the game up. */
import type { Texture } from 'pixi.js';
import type { Snapshot } from '../engine/host.ts';
import type { Bin } from './Bin.ts';

export class NodePicture implements Snapshot {
  private sprites = 0;
  private isReleased = false;

  /** Width and height in design units. */
  constructor(
    readonly texture: Texture,
    readonly width: number,
    readonly height: number,
    private readonly read: (texture: Texture) => HTMLCanvasElement,
    private readonly bin: Bin,
  ) {}

  png(): Promise<Uint8Array> {
    return new Promise((resolve, reject) => {
      this.read(this.texture).toBlob((file) => {
        if (file) file.arrayBuffer().then((bytes) => resolve(new Uint8Array(bytes)), reject);
        else reject(new Error('the picture could not be saved'));
      }, 'image/png');
    });
  }

  release(): void {
    this.isReleased = true;
    this.freeUnused();
  }

  shownBy(change: 1 | -1): void {
    this.sprites += change;
    this.freeUnused();
  }

  private freeUnused(): void {
    const { texture } = this;
    if (this.isReleased && this.sprites <= 0 && !texture.destroyed) this.bin.throwAway(texture.source, texture);
  }
}
