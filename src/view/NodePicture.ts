/** A picture taken of a node, kept as pixels so that it outlives the graphics context and can be saved. */
import { CanvasSource, Texture } from 'pixi.js';
import type { Snapshot } from '../engine/host.ts';

export class NodePicture implements Snapshot {
  readonly texture: Texture;

  /** Width and height in design units. */
  constructor(
    private readonly pixels: HTMLCanvasElement,
    readonly width: number,
    readonly height: number,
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
    this.texture.destroy(true);
  }
}
