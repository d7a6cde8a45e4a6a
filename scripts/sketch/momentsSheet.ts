/** Moments side by side, each with its title above and what is said below. */
import { at, stack } from '../../kit/draw/index.ts';
import type { Rect } from '../../src/engine/core/geometry.ts';
import { Canvas } from './Canvas.ts';
import { add, type Painter, put } from './Painter.ts';
import { tag } from './startSheet.ts';
import type { Moment } from './watch.ts';

/** From the task line down to the list. */
export const VIEW: Rect = { x: -375, y: -470, width: 750, height: 1050 };

const CAPTION = 22;
const GAP = 8;
/** Below each picture: what is said, in two lines. */
const WORDS = 36;
const LETTER = 14;
/** More of them nobody looks through, and no picture is that high: of a longer level every second, third… is shown. */
const MOST = 240;

export interface SheetOptions {
  /** Pixels for one design unit. */
  scale?: number;
  columns?: number;
  view?: Rect;
  /** Nothing is written below the pictures. */
  isMute?: boolean;
}

export async function momentsSheet(
  all: readonly (Moment & { title: string })[],
  painter: Painter,
  { scale = 0.36, columns = 6, view = VIEW, isMute = false }: SheetOptions = {},
): Promise<Canvas> {
  const step = Math.ceil(all.length / MOST);
  const moments = all.filter((_, i) => (all.length - 1 - i) % step === 0);
  const words = isMute ? 0 : WORDS;
  const [width, height] = [
    Math.round(view.width * scale) + GAP,
    Math.round(view.height * scale) + CAPTION + words + GAP,
  ];
  const rows = Math.ceil(moments.length / columns);
  const sheet = new Canvas(width * Math.min(moments.length, columns), height * rows, 0xffffff);
  const place = (i: number) => ({ x: (i % columns) * width, y: Math.floor(i / columns) * height });
  for (const [i, { layers }] of moments.entries()) {
    const picture = await painter.paint(layers, { view, scale, colour: 0xffffff });
    put(sheet, picture, place(i).x, place(i).y + CAPTION);
  }
  const longest = Math.floor((width - GAP) / LETTER) - 1;
  const letters = moments.flatMap(({ title, lines }, i) => {
    const { x, y } = place(i);
    const said = isMute ? [] : inRows(lines, longest);
    return [
      at(tag(title.slice(0, longest * 2), '#3D2436', LETTER), x + 2, y + 16),
      ...said.map((text, row) => at(tag(text, '#1668C8', LETTER), x + 2, y + height - GAP - words + LETTER + row * 17)),
    ];
  });
  await add(sheet, stack(...letters));
  return sheet;
}

/** The last two rows of what was said. */
function inRows(lines: readonly string[], longest: number): string[] {
  return lines.flatMap((line) => line.match(new RegExp(`.{1,${longest}}`, 'gu')) ?? []).slice(-2);
}
