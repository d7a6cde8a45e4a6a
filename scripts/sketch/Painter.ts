/** Puts a moment of the game onto a canvas, as large as asked for and from any place. */
import type { Drawing } from '../../kit/draw/drawing.ts';
import type { Matrix, Rect } from '../../src/engine/core/geometry.ts';
import { Canvas, type Cover } from './Canvas.ts';
import type { Cut, Layer } from './layers.ts';
import { Raster } from './Raster.ts';
import type { Stock } from './Stock.ts';

export interface Frame {
  /** The part of the stage that shows, y up. */
  view: Rect;
  /** Pixels for one design unit. */
  scale: number;
  colour?: number;
  /** Cuts that do not count: what they hide shows. */
  ignores?: (cut: Cut) => boolean;
}

export class Painter {
  constructor(
    private readonly stock: Stock,
    /** What is left out of every picture. */
    private readonly isLeftOut: (layer: Layer) => boolean = () => false,
  ) {}

  async paint(all: readonly Layer[], frame: Frame): Promise<Canvas> {
    const layers = all.filter((layer) => !this.isLeftOut(layer));
    const { view, scale, colour, ignores = () => false } = frame;
    const canvas = new Canvas(Math.round(view.width * scale), Math.round(view.height * scale), colour);
    const rasters = await Promise.all(layers.map(({ look, box }) => this.stock.take(look, box.width, box.height)));
    const toCanvas = (x: number, y: number) => ({ x: (x - view.x) * scale, y: (view.y + view.height - y) * scale });
    const covers = new Map<string, Cover>();
    const ids = new Map<Cut, number>();
    /** The cuts of a node's parents come first, so that what they share is worked out once. */
    const coverOf = (cuts: readonly Cut[]): Cover | undefined => {
      const last = cuts.at(-1);
      if (!last) return undefined;
      for (const cut of cuts) if (!ids.has(cut)) ids.set(cut, ids.size);
      const key = cuts.map((cut) => ids.get(cut)).join();
      const known = covers.get(key);
      if (known) return known;
      const outlines = last.outlines.map((corners) => corners.map(({ x, y }) => toCanvas(x, y)));
      const made = canvas.coverOf(outlines, last.inverted, coverOf(cuts.slice(0, -1)));
      covers.set(key, made);
      return made;
    };
    for (const [i, { box, matrix, alpha, tint, cuts }] of layers.entries()) {
      const raster = rasters[i] as Raster;
      const cover = coverOf(cuts.filter((cut) => !ignores(cut)));
      canvas.draw(raster, throughView(matrix, box, raster, frame), { alpha, tint, cover });
    }
    return canvas;
  }
}

/** From a picture's pixels to those of the canvas. */
function throughView(
  { a, b, c, d, tx, ty }: Matrix,
  box: Rect,
  { width, height }: Raster,
  { view, scale }: Frame,
): Matrix {
  const [across, down] = [box.width / width, box.height / height];
  const [left, top] = [box.x, box.y + box.height];
  return {
    a: a * across * scale,
    b: -b * across * scale,
    c: -c * down * scale,
    d: d * down * scale,
    tx: (a * left + c * top + tx - view.x) * scale,
    ty: (view.y + view.height - (b * left + d * top + ty)) * scale,
  };
}

/** Draws something of the kit at its place on a canvas, one pixel for a unit. */
export async function add(canvas: Canvas, drawing: Drawing): Promise<void> {
  if (!drawing.svg) return;
  const { width, height } = canvas;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing.svg}</svg>`;
  canvas.draw(await Raster.read(Buffer.from(svg)), AS_IT_IS);
}

/** Puts one canvas onto another. */
export const put = (canvas: Canvas, part: Raster, x: number, y: number): void =>
  canvas.draw(part, { ...AS_IT_IS, tx: x, ty: y });

const AS_IT_IS: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
