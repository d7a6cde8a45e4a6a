/** A picture in the computer's memory: four bytes a pixel, colours already multiplied by their opacity. */
import fs from 'node:fs/promises';
import sharp from 'sharp';
import { writeWhole } from '../../kit/bake/render.ts';

/** Widths of the parts that keep their size when a picture stretches, in its own pixels. */
export interface Rims {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export class Raster {
  private smaller: Raster | undefined;

  constructor(
    readonly width: number,
    readonly height: number,
    readonly data = new Uint8Array(width * height * 4),
  ) {}

  /** Reads a picture file, or draws an SVG text. */
  static async read(source: string | Buffer): Promise<Raster> {
    const { data, info } = await sharp(source, { unlimited: true })
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    for (let i = 0; i < data.length; i += 4) {
      const alpha = data[i + 3] ?? 0;
      if (alpha === 255) continue;
      for (let c = i; c < i + 3; c++) data[c] = ((data[c] ?? 0) * alpha + 127) / 255;
    }
    return new Raster(info.width, info.height, data);
  }

  /** Reads what was kept: many times as fast as a picture file, and many times as large. */
  static async take(file: string): Promise<Raster> {
    const bytes = await fs.readFile(file);
    return new Raster(bytes.readUInt32LE(0), bytes.readUInt32LE(4), bytes.subarray(8));
  }

  async keep(file: string): Promise<void> {
    const sides = Buffer.alloc(8);
    sides.writeUInt32LE(this.width, 0);
    sides.writeUInt32LE(this.height, 4);
    await writeWhole(file, Buffer.concat([sides, this.data]));
  }

  /** The same at half the size: what is drawn much smaller takes its pixels from here. */
  get half(): Raster {
    if (this.smaller) return this.smaller;
    const { width, height, data } = this;
    const made = new Raster(Math.max(1, width >> 1), Math.max(1, height >> 1));
    const right = width > 1 ? 4 : 0;
    const below = height > 1 ? width * 4 : 0;
    for (let y = 0, to = 0; y < made.height; y++) {
      for (let x = 0, from = y * 2 * width * 4; x < made.width; x++, from += 8) {
        for (let c = from; c < from + 4; c++) {
          const sum = (data[c] ?? 0) + (data[c + right] ?? 0) + (data[c + below] ?? 0) + (data[c + right + below] ?? 0);
          made.data[to++] = (sum + 2) >> 2;
        }
      }
    }
    this.smaller = made;
    return made;
  }

  cut(x: number, y: number, width: number, height: number): Raster {
    const part = new Raster(width, height);
    for (let row = 0; row < height; row++) {
      const from = ((y + row) * this.width + x) * 4;
      part.data.set(this.data.subarray(from, from + width * 4), row * width * 4);
    }
    return part;
  }

  /** Stretched in nine parts: the corners keep their size as long as there is room for them. */
  stretched(rims: Rims, width: number, height: number): Raster {
    const made = new Raster(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)));
    const columns = places(this.width, rims.left, rims.right, made.width);
    const rows = places(this.height, rims.top, rims.bottom, made.height);
    const from = new Uint32Array(this.data.buffer, this.data.byteOffset, this.width * this.height);
    const to = new Uint32Array(made.data.buffer);
    let at = 0;
    for (const y of rows) for (const x of columns) to[at++] = from[y * this.width + x] ?? 0;
    return made;
  }
}

/** For each pixel of the stretched side, the pixel of the picture that it shows. */
function places(length: number, near: number, far: number, target: number): number[] {
  const squeeze = Math.min(1, target / Math.max(near + far, 1));
  const [first, last] = [near * squeeze, target - far * squeeze];
  return Array.from({ length: target }, (_, i) => {
    const at = i + 0.5;
    const place =
      at < first
        ? at / squeeze
        : at >= last
          ? length - (target - at) / squeeze
          : near + ((at - first) / Math.max(last - first, 1e-6)) * (length - near - far);
    return Math.min(Math.max(Math.floor(place), 0), length - 1);
  });
}
