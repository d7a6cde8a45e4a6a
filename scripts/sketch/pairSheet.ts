/** Start and last picture of levels, side by side: one level large, or many on a board. */
import { at, stack } from '../../kit/draw/index.ts';
import type { Rect } from '../../src/engine/core/geometry.ts';
import { Canvas } from './Canvas.ts';
import type { Layer } from './layers.ts';
import { add, type Painter, put } from './Painter.ts';
import { tag } from './startSheet.ts';

const GAP = 12;
const CAPTION = 30;
const LETTER = 22;
/** Boards grow to this width before they begin another row. */
const WIDEST = 2400;

export interface Pair {
  title: string;
  start: readonly Layer[];
  last: readonly Layer[];
}

export async function pairSheet(
  { title, start, last }: Pair,
  painter: Painter,
  view: Rect,
  scale: number,
): Promise<Canvas> {
  const [width, height] = [Math.round(view.width * scale), Math.round(view.height * scale)];
  const sheet = new Canvas(width * 2 + GAP, height + CAPTION, 0xffffff);
  for (const [i, layers] of [start, last].entries())
    put(sheet, await painter.paint(layers, { view, scale, colour: 0xffffff }), i * (width + GAP), CAPTION);
  await add(sheet, stack(at(tag(title, '#3D2436', LETTER), 4, LETTER)));
  return sheet;
}

/** Sheets of one size in rows. */
export function board(sheets: readonly Canvas[]): Canvas {
  const [{ width, height } = new Canvas(1, 1)] = sheets;
  const columns = Math.min(sheets.length, Math.max(1, Math.floor(WIDEST / (width + GAP * 2))));
  const whole = new Canvas(columns * (width + GAP * 2), Math.ceil(sheets.length / columns) * (height + GAP), 0xffffff);
  for (const [i, sheet] of sheets.entries())
    put(whole, sheet, (i % columns) * (width + GAP * 2), Math.floor(i / columns) * (height + GAP));
  return whole;
}
