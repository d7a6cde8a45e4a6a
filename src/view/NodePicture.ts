/** A picture taken of a node, kept as pixels so that it outlives the graphics context and can be saved. */
import { CanvasSource, Texture } from 'pixi.js';
import type { Snapshot } from '../engine/host.ts';
import type { Bin } from './Bin.ts';

export class NodePicture implements Snapshot {
  readonly texture: Texture;
  private sprites = 0;
  private isReleased = false;

  /** Width and height in design units. */
  constructor(
    private readonly pixels: HTMLCanvasElement,
    readonly width: number,
    readonly height: number,
    private readonly bin: Bin,
  ) {
    this.texture = new Texture({ source: new CanvasSource({ resource: pixels }) });
  }

  png(): Promise<Uint8Array> {
    return new Promise((resolve, reject) => {
      this.pixels.toBlob((file) => {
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
