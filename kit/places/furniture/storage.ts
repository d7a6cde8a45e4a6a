/** Cupboards, shelves and what opens: the origin is the middle of the feet, of a wall shelf the middle of its board's top. */
import type { Top } from '../../../src/engine/tops.ts';
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { bar, feet, front, handle, knob, WHITE_WARE } from './parts.ts';

export interface StorageOptions {
  width?: number;
  height?: number;
  colour?: string;
}

export interface CabinetOptions extends StorageOptions {
  /** Doors side by side, or columns of drawers. */
  columns?: number;
  /** Two rows and more are drawers. */
  rows?: number;
  /** Without feet it hangs on the wall or stands in a row of others. */
  legs?: boolean;
}

/** A chest of drawers, a sideboard, a wall cupboard. */
export function cabinet(options: CabinetOptions = {}): Drawing {
  const { width: w = 150, height: h = 176, colour = WOOD.cabinet, columns = 1, rows = 3, legs = true } = options;
  const foot = legs ? 14 : 0;
  const [cw, ch] = [(w - 20) / columns, (h - foot - 22) / rows];
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    const [column, line] = [i % columns, Math.floor(i / columns)];
    const [x, y] = [-w / 2 + 12 + column * cw, -h + 13 + line * ch];
    const grip =
      rows > 1
        ? handle(x + cw / 2 - 2, y + ch / 2 - 2)
        : knob(column % 2 || columns === 1 ? x + 15 : x + cw - 19, y + ch / 2);
    return stack(front(x, y, cw - 4, ch - 5, colour), grip);
  });
  return stack(
    legs && groundShadow(w * 1.06, 20),
    legs && feet(w, 20, shade(colour, 0.42)),
    cel(roundRect(-w / 2, -h, w, h - foot, 10), colour),
    cells,
  );
}

export interface OpenOptions extends StorageOptions {
  open?: boolean;
  /** Stands inside when open; origin at its feet on the bottom board. */
  holding?: Drawing;
}

/** Clothes on hangers between two edges, under a rail at `y`. */
function clothes(left: number, right: number, y: number, length: number): Drawing {
  const colours = [C.red, '#5B7FD0', C.yellow, '#7CCB8E', '#E9E2F5', C.purple];
  const count = Math.max(3, Math.floor((right - left) / 26));
  const step = (right - left) / count;
  return stack(
    rod(path`M${left},${y}h${right - left}`, '#C9D3E2', 4, { line: 2.5 }),
    Array.from({ length: count }, (_, i) => {
      const [x, drop] = [left + step * (i + 0.5), length * (0.72 + 0.14 * ((i * 2) % 3))];
      const shape = path`M${x - 6},${y + 12}q6,-6 12,0l11,16v${drop}h-34v${-drop}z`;
      return stack(line(path`M${x},${y}v10`, INK, 4), cel(shape, colours[i % colours.length] ?? C.red, { line: 3.5 }));
    }),
  );
}

/** A wardrobe; open it shows clothes, or whoever hides in it. */
export function wardrobe({
  width: w = 200,
  height: h = 360,
  colour = '#8E9BD0',
  open = false,
  holding,
}: OpenOptions = {}): Drawing {
  const body = cel(roundRect(-w / 2, -h, w, h - 14, 10), colour);
  const crown = cel(roundRect(-w / 2 - 8, -h - 14, w + 16, 22, 8), light(colour, 0.15));
  const base = [groundShadow(w * 1.06, 20), feet(w, 20, shade(colour, 0.42)), body];
  if (!open) {
    const door = (x: number) =>
      stack(
        front(x, -h + 22, w / 2 - 16, h - 52, colour, 10),
        front(x + 12, -h + 36, w / 2 - 40, h * 0.46, light(colour, 0.1), 8),
      );
    return stack(base, door(-w / 2 + 12), door(4), knob(-14, -h * 0.44), knob(14, -h * 0.44), crown);
  }
  const hollow = roundRect(-w / 2 + 12, -h + 20, w - 24, h - 46, 6);
  const leaf = (side: 1 | -1) => {
    const shape = path`M${side * (w / 2 - 2)},${-h + 12}l${side * w * 0.26},-16v${h - 14}l${-side * w * 0.26},-14z`;
    return stack(cel(shape, light(colour, 0.12), { shift: [-5, -4] }), knob(side * (w / 2 + w * 0.19), -h * 0.46));
  };
  return stack(
    base,
    cel(hollow, mix(colour, '#2B2357', 0.62), { line: 3.5, shift: [0, 12] }),
    clothes(-w / 2 + 20, w / 2 - 20, -h + 40, holding ? h * 0.22 : h * 0.42),
    holding && at(holding, 0, -28),
    leaf(-1),
    leaf(1),
    crown,
  );
}

/** A refrigerator with a freezer above; open it shows its boards. */
export function fridge({
  width: w = 150,
  height: h = 330,
  colour = '#E8F3F8',
  open = false,
  holding,
}: OpenOptions = {}): Drawing {
  const split = -h * 0.68;
  const grips = [Math.min(44, h * 0.13), Math.min(84, h * 0.25)] as const;
  const body = stack(
    groundShadow(w * 1.06, 20),
    feet(w, 16, '#8C86A4'),
    cel(roundRect(-w / 2, -h, w, h - 10, 18), colour, { shade: '#BCCFE0' }),
  );
  const seam = line(path`M${-w / 2},${split}h${w}`, INK, 4);
  if (!open)
    return stack(
      body,
      seam,
      bar(-w / 2 + 22, split - h * 0.11, grips[0]),
      bar(-w / 2 + 22, split + h * 0.19, grips[1]),
      w > 110 && magnets(w * 0.14, split + 54),
    );
  const boards = [0.3, 0.62].map((share) => line(path`M${-w / 2 + 14},${split * (1 - share)}h${w - 28}`, '#8FB9D6', 6));
  const leaf = path`M${w / 2 - 2},${split + 6}l${w * 0.34},-18v${-split}l${-w * 0.34},0z`;
  return stack(
    body,
    seam,
    bar(-w / 2 + 22, split - h * 0.11, grips[0]),
    cel(roundRect(-w / 2 + 12, split + 12, w - 24, -split - 34, 8), '#FFF8D8', { shade: '#DDEBF2', line: 3.5 }),
    boards,
    holding ? at(holding, 0, -22) : groceries(w, split),
    cel(leaf, light(colour, 0.3), { shade: '#BCCFE0' }),
    line(path`M${w / 2 + 10},${split * 0.62}l${w * 0.22},-6M${w / 2 + 10},${split * 0.3}l${w * 0.22},-2`, '#8FB9D6', 6),
  );
}

/** What a refrigerator holds when nobody hides in it. */
function groceries(w: number, split: number): Drawing {
  const on = (share: number) => split * (1 - share) - 3;
  const milk = (x: number, y: number, colour: string) =>
    cel(path`M${x},${y}v-30l6,-10h12l6,10v30z`, colour, { line: 3 });
  return stack(
    milk(-w * 0.36, on(0.3), '#FFFFFF'),
    milk(-w * 0.16, on(0.3), C.blue),
    cel(ellipse(w * 0.16, on(0.3) - 13, 14, 13), C.green, { line: 3 }),
    cel(roundRect(-w * 0.34, on(0.62) - 24, 44, 24, 5), C.yellow, { line: 3 }),
    cel(ellipse(w * 0.06, on(0.62) - 13, 13), C.red, { line: 3 }),
    cel(ellipse(w * 0.24, on(0.62) - 13, 13), C.orange, { line: 3 }),
    cel(path`M${-w * 0.34},-48h${w * 0.66}l-8,22h${-w * 0.66 + 16}z`, '#BFE8F5', { line: 3 }),
  );
}

function magnets(x: number, y: number): Drawing {
  return stack(
    at(cel(roundRect(-20, -14, 40, 46, 3), '#FFF3B8', { line: 3 }), x, y, { turn: 5 }),
    line(path`M${x - 10},${y + 6}h20M${x - 11},${y + 16}h16`, '#B9946A', 3),
    cel(ellipse(x, y - 13, 6), C.red, { line: 3 }),
    cel(ellipse(x - 34, y + 42, 6), C.blue, { line: 3 }),
  );
}

/** Book backs in a row, standing on y 0 from x 0 on. */
export function books(width: number, height = 54, seed = 0): Drawing {
  const colours = [C.red, '#5B7FD0', C.yellow, '#6CBFA8', '#F3EBDD', C.purple, C.orange];
  const parts: Drawing[] = [];
  for (let x = 0, i = seed; x < width - 12; i++) {
    const thick = Math.min(width - x, 13 + ((i * 7) % 10));
    const tall = height * (0.74 + 0.26 * (((i * 5) % 7) / 6));
    const colour = colours[(i * 3) % colours.length] ?? C.red;
    const band = line(path`M${x + 1},${-tall * 0.72}h${thick - 2}`, light(colour, 0.6), 4);
    parts.push(cel(roundRect(x, -tall, thick, tall, 2), colour, { line: 3, inside: band }));
    x += thick + 2;
  }
  return stack(parts);
}

export interface BookshelfOptions extends StorageOptions {
  rows?: number;
  /** Things in place of books: one for a board, from above; `null` keeps the books. */
  things?: (Drawing | null)[];
}

/** A full bookshelf. Its boards can carry other things: origin of each at its feet. */
export function bookshelf({
  width: w = 180,
  height: h = 340,
  colour = WOOD.rail,
  rows = 4,
  things = [],
}: BookshelfOptions = {}): Drawing {
  const rowHeight = (h - 30) / rows;
  const levels = Array.from({ length: rows }, (_, i) => {
    const floor = -h + 14 + (i + 1) * rowHeight;
    const [left, room] = [-w / 2 + 16, w - 32];
    const thing = things[i];
    const half = thing ? Math.max(0, room - thing.width - 8) : room - (i % 2 ? 20 : 0);
    return stack(
      half > 20 && at(books(half, rowHeight - 22, i * 4 + 1), left, floor - 4),
      thing && at(thing, left + half + (room - half) / 2, floor - 4),
      cel(roundRect(-w / 2 + 6, floor - 4, w - 12, 11, 3), light(colour, 0.12), { line: 3.5 }),
    );
  });
  return withTops(
    [[-w / 2, -h + 2, w], ...levels.map((_, i): Top => [-w / 2 + 16, -h + 14 + (i + 1) * rowHeight - 2, w - 32])],
    groundShadow(w * 1.06, 20),
    cel(roundRect(-w / 2, -h, w, h, 10), colour),
    cel(roundRect(-w / 2 + 12, -h + 14, w - 24, h - 30, 4), shade(colour, 0.44), { line: 3, shift: [0, 8] }),
    levels,
  );
}

/** A board on the wall with things on it, each standing on its own foot, spread evenly. */
export function shelf(things: Drawing[], { width: w = 230, colour = WOOD.rail }: StorageOptions = {}): Drawing {
  const step = w / Math.max(1, things.length);
  return withTops(
    [[-w / 2 + 8, 2, w - 16]],
    line(path`M${-w / 2 + 28},16v16M${w / 2 - 28},16v16`, INK, 9),
    cel(roundRect(-w / 2, 0, w, 16, 6), colour),
    things.map((thing, i) =>
      at(thing, -w / 2 + step * (i + 0.5) - thing.x - thing.width / 2, -thing.y - thing.height + 4.5),
    ),
  );
}

/** Grey metal lockers side by side. */
export function lockers({
  width: w = 200,
  height: h = 330,
  colour = '#8FB3D9',
  columns = 3,
}: StorageOptions & { columns?: number } = {}): Drawing {
  const step = (w - 12) / columns;
  return stack(
    groundShadow(w * 1.05, 20),
    cel(roundRect(-w / 2, -h, w, h, 8), colour),
    Array.from({ length: columns }, (_, i) => {
      const x = -w / 2 + 8 + i * step;
      const slits = [0, 1, 2].map((k) =>
        line(path`M${x + 12},${-h + 34 + k * 11}h${step - 28}`, shade(colour, 0.5), 4),
      );
      return stack(front(x, -h + 10, step - 4, h - 22, colour, 6), slits, bar(x + step - 18, -h * 0.46, 34));
    }),
  );
}

/** A paper box with its flaps up. */
export function carton({ width: w = 110, height: h = 74, colour = '#D9A066' }: StorageOptions = {}): Drawing {
  return withTops(
    [[-w / 2 + 6, -h + 3, w - 12]],
    groundShadow(w * 1.05, 14),
    cel(path`M${-w / 2},${-h}l-16,-18h${w * 0.46}l10,18z`, light(colour, 0.2), { line: 4 }),
    cel(path`M${w / 2},${-h}l16,-18h${-w * 0.46}l-10,18z`, light(colour, 0.2), { line: 4 }),
    cel(roundRect(-w / 2, -h, w, h, 5), colour),
    fill(path`M-9,${-h + 1}h18v${h * 0.34}h-18z`, '#F1D9A8', { opacity: 0.9 }),
    fill(roundRect(w / 2 - 34, -24, 20, 13, 2), WHITE_WARE, { opacity: 0.85 }),
  );
}

/** A clay pot with something growing in it; the plant's foot goes into the earth. */
export function potted(plant: Drawing, { width: w = 96, colour = '#C9654A' }: StorageOptions = {}): Drawing {
  const h = w * 0.66;
  return stack(
    groundShadow(w * 1.05),
    at(plant, 0, -h + 4),
    cel(path`M${-w * 0.44},${-h}H${w * 0.44}L${w * 0.33},0H${-w * 0.33}z`, colour),
    cel(roundRect(-w / 2, -h - 6, w, 20, 6), light(colour, 0.14)),
  );
}
