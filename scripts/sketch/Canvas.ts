/** Draws pictures onto a sheet: turned, scaled, tinted, faded and cut as the game shows them. */
import sharp from 'sharp';
import { applyInverse, type Matrix, type Point } from '../../src/engine/core/geometry.ts';
import { Raster } from './Raster.ts';

/** How much of each pixel shows, from 0 to 255. */
export type Cover = Uint8Array;

export interface Ink {
  /** 0 to 1. */
  alpha?: number;
  /** Multiplied into all colours: 0xRRGGBB. */
  tint?: number;
  /**
   * One byte for each pixel of the canvas, not of the picture, so it has to be as large as the
   * canvas drawn on.
   */
  cover?: Cover | undefined;
}

/**
 * Pixels are four bytes, red, green, blue and alpha, with the colours already multiplied by alpha.
 * All blending below relies on this.
 */
export class Canvas extends Raster {
  /** `colour`: 0xRRGGBB; nothing for a clear one. */
  constructor(width: number, height: number, colour?: number) {
    super(width, height);
    if (colour === undefined) return;
    const pixel = new Uint8Array([colour >> 16, (colour >> 8) & 255, colour & 255, 255]);
    // Fills whole pixels as 32-bit words. Taking the word from the four bytes keeps their order on
    // any machine: 0xFF8000 becomes 255, 128, 0, 255. The fill covers the entire buffer, so `data`
    // must not share it.
    new Uint32Array(this.data.buffer).fill(new Uint32Array(pixel.buffer)[0] ?? 0);
  }

  /** `matrix` brings pixels of the picture (y down) to pixels of this canvas. */
  draw(picture: Raster, matrix: Matrix, { alpha = 1, tint = 0xffffff, cover }: Ink = {}): void {
    // Length of a picture pixel's shorter side on the canvas: a = 0.5 and d = 2 without a turn
    // give 0.5.
    const size = Math.min(Math.hypot(matrix.a, matrix.b), Math.hypot(matrix.c, matrix.d));
    if (size < 1e-4 || alpha <= 0) return;
    const { a, b, c, d, tx, ty } = matrix;
    if (a === 1 && d === 1 && !b && !c && alpha === 1 && tint === 0xffffff && !cover) {
      this.lay(picture, Math.round(tx), Math.round(ty));
      return;
    }
    // Four neighbours are too few when shrinking this far, as pixels between them would be
    // skipped. So the half picture is drawn with a matrix enlarged to match: at 0.25, a picture
    // 100 wide with a half of 50 goes on at 0.5, then is halved again. The ratio comes from the
    // real sizes, which keeps the covered area the same when a side is odd.
    if (size < 0.6 && Math.min(picture.width, picture.height) > 3) {
      const { half } = picture;
      const [x, y] = [picture.width / half.width, picture.height / half.height];
      this.draw(half, { a: a * x, b: b * x, c: c * y, d: d * y, tx, ty }, { alpha, tint, cover });
      return;
    }
    const corners = [0, 1, 2, 3].map((i) => {
      const [x, y] = [i % 2 ? picture.width : 0, i > 1 ? picture.height : 0];
      return { x: matrix.a * x + matrix.c * y + matrix.tx, y: matrix.b * x + matrix.d * y + matrix.ty };
    });
    const left = Math.max(0, Math.floor(Math.min(...corners.map(({ x }) => x))));
    const right = Math.min(this.width, Math.ceil(Math.max(...corners.map(({ x }) => x))));
    const top = Math.max(0, Math.floor(Math.min(...corners.map(({ y }) => y))));
    const bottom = Math.min(this.height, Math.ceil(Math.max(...corners.map(({ y }) => y))));
    // The way back is linear, so three points give the step in the picture for one pixel across or
    // down. The loop then only adds, instead of inverting for each pixel.
    const origin = applyInverse(matrix, 0, 0);
    const across = applyInverse(matrix, 1, 0);
    const down = applyInverse(matrix, 0, 1);
    const [ux, vx, uy, vy] = [across.x - origin.x, across.y - origin.y, down.x - origin.x, down.y - origin.y];
    const { width, height, data: from } = picture;
    const { data: to } = this;
    const light = new Float64Array([(tint >> 16) / 255, ((tint >> 8) & 255) / 255, (tint & 255) / 255, 1]);
    for (let y = top; y < bottom; y++) {
      let u = origin.x + ux * (left + 0.5) + uy * (y + 0.5);
      let v = origin.y + vx * (left + 0.5) + vy * (y + 0.5);
      for (let x = left; x < right; x++, u += ux, v += vx) {
        // The box around a turned picture also holds pixels outside it.
        if (u < 0 || v < 0 || u >= width || v >= height) continue;
        const shows = cover ? ((cover[y * this.width + x] as number) / 255) * alpha : alpha;
        if (shows <= 0) continue;
        // Pixel centres lie at halves: u = 2.5 is exactly column 2, u = 3 mixes columns 2 and 3
        // equally. Clamping repeats the border.
        const pu = Math.min(Math.max(u - 0.5, 0), width - 1);
        const pv = Math.min(Math.max(v - 0.5, 0), height - 1);
        const column = pu | 0;
        const row = pv | 0;
        const fu = pu - column;
        const fv = pv - row;
        const a = (row * width + column) * 4;
        // In the last column or row the neighbour is the pixel itself; otherwise the read would
        // run into the next row or past the end.
        const b = column + 1 < width ? a + 4 : a;
        const c = row + 1 < height ? a + width * 4 : a;
        const d = c + (b - a);
        // Plain numbers, no lists: this runs for millions of pixels.
        const wa = (1 - fu) * (1 - fv) * shows;
        const wb = fu * (1 - fv) * shows;
        const wc = (1 - fu) * fv * shows;
        const wd = fu * fv * shows;
        const opacity =
          (from[a + 3] as number) * wa +
          (from[b + 3] as number) * wb +
          (from[c + 3] as number) * wc +
          (from[d + 3] as number) * wd;
        if (opacity <= 0) continue;
        const at = (y * this.width + x) * 4;
        // The weights already hold `shows`, so fading and cutting lower colour and opacity alike,
        // and what lies below keeps the remainder.
        const rest = 1 - opacity / 255;
        for (let i = 0; i < 4; i++) {
          const mixed =
            (from[a + i] as number) * wa +
            (from[b + i] as number) * wb +
            (from[c + i] as number) * wc +
            (from[d + i] as number) * wd;
          to[at + i] = mixed * (light[i] as number) + (to[at + i] as number) * rest + 0.5;
        }
      }
    }
  }

  /** A picture as it is, its corner at (x, y). */
  private lay(picture: Raster, x: number, y: number): void {
    const [from, to] = [picture.data, this.data];
    // With x = -3 copying starts at the picture's column 3, which lands on column 0 here.
    const [left, right] = [Math.max(0, -x), Math.min(picture.width, this.width - x)];
    const [top, bottom] = [Math.max(0, -y), Math.min(picture.height, this.height - y)];
    for (let row = top; row < bottom; row++) {
      let a = (row * picture.width + left) * 4;
      let at = ((row + y) * this.width + left + x) * 4;
      for (let column = left; column < right; column++, a += 4, at += 4) {
        const opacity = from[a + 3] as number;
        if (!opacity) continue;
        const rest = 1 - opacity / 255;
        for (let i = 0; i < 4; i++) to[at + i] = (from[a + i] as number) + (to[at + i] as number) * rest + 0.5;
      }
    }
  }

  /** Which pixels lie inside these outlines, given in pixels of this canvas. What `within` leaves out stays out. */
  coverOf(outlines: readonly (readonly Point[])[], inverted = false, within?: Cover): Cover {
    const { width, height } = this;
    const cover = new Uint8Array(width * height);
    const row = new Float32Array(width + 1);
    for (let y = 0; y < height; y++) {
      row.fill(0);
      for (let part = 0; part < PARTS; part++) addSpans(row, outlines, y + (part + 0.5) / PARTS, width);
      for (let x = 0, at = y * width; x < width; x++, at++) {
        // `row` holds 0 to 3 lines' worth: half a pixel inside on all three gives 1.5 × 85 =
        // 127.5, stored as 127. The limit matters because a sum slightly too large would wrap
        // around to 0 in a byte.
        const inside = Math.min((row[x] as number) * (255 / PARTS), 255);
        const shows = inverted ? 255 - inside : inside;
        cover[at] = within ? (shows * (within[at] as number)) / 255 : shows;
      }
    }
    return cover;
  }

  png(): Promise<Buffer> {
    const { width, height, data } = this;
    const raw = { width, height, channels: 4, premultiplied: true } as const;
    return sharp(data, { raw }).removeAlpha().png({ compressionLevel: 4 }).toBuffer();
  }
}

/** Lines examined within a pixel: smooth enough for edges of masks. */
const PARTS = 3;

/** Adds the stretch of each pixel that lies inside on the line at `y`; outlines may overlap. */
function addSpans(row: Float32Array, outlines: readonly (readonly Point[])[], y: number, width: number): void {
  const crossings: { x: number; way: number }[] = [];
  for (const corners of outlines) {
    for (let i = 0; i < corners.length; i++) {
      const a = corners[i] as Point;
      const b = corners[(i + 1) % corners.length] as Point;
      // A corner exactly on the line counts for just one of its two edges when the outline passes
      // through. Level edges are skipped too, so the division below never meets zero.
      if (a.y <= y === b.y <= y) continue;
      crossings.push({ x: a.x + ((y - a.y) / (b.y - a.y)) * (b.x - a.x), way: a.y < b.y ? 1 : -1 });
    }
  }
  crossings.sort((a, b) => a.x - b.x);
  let depth = 0;
  for (const [i, { x, way }] of crossings.entries()) {
    depth += way;
    const next = crossings[i + 1];
    // Inside is wherever the depth is not 0. Two overlapping outlines of the same direction count
    // once, while an inner one running the other way cuts a hole.
    if (!depth || !next) continue;
    const from = Math.max(x, 0);
    const to = Math.min(next.x, width);
    // A stretch from 1.25 to 3.5 adds 0.75, 1 and 0.5 to pixels 1, 2 and 3. One wholly beside the
    // canvas adds nothing.
    for (let at = Math.floor(from); at < to; at++)
      row[at] = (row[at] as number) + Math.min(to, at + 1) - Math.max(from, at);
  }
}
