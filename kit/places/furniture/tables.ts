/** Tables, desks and counters. The origin is the middle of the feet; things stand on `top(...)` of them. */
import {
  at,
  C,
  cel,
  type Drawing,
  groundShadow,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { awning, block, front, handle } from './parts.ts';

export interface TableOptions {
  width?: number;
  /** Height of the surface above the feet. */
  height?: number;
  colour?: string;
  /** Colour of a table cloth. */
  cloth?: string;
}

/** A scalloped strip of cloth hanging from a line: table cloths, awnings. */
function scallops(left: number, top: number, width: number, height: number, count: number): string {
  const step = width / count;
  const waves = Array.from({ length: count }, () => path`q${-step / 2},${height * 0.5} ${-step},0`).join('');
  return path`M${left},${top}h${width}v${height}${waves}z`;
}

/** A table on two legs. */
export function table({ width: w = 320, height: h = 130, colour = WOOD.table, cloth }: TableOptions = {}): Drawing {
  return withTops(
    [[-w / 2 + 6, -h + 3, w - 12]],
    groundShadow(w, 24),
    block(-w * 0.42, 0, 20, h - 8, shade(colour, 0.16), 6),
    block(w * 0.42 - 20, 0, 20, h - 8, shade(colour, 0.16), 6),
    cel(path`M${-w * 0.4},${-h + 18}h${w * 0.8}v14h${-w * 0.8}z`, shade(colour, 0.12), { line: 3.5 }),
    cel(roundRect(-w / 2, -h, w, 24, 11), colour),
    cloth && cel(scallops(-w * 0.45, -h - 3, w * 0.9, 36, 9), cloth, { shift: [0, -6] }),
  );
}

/** A low table for the middle of a room. */
export function coffeeTable({ width = 220, colour = WOOD.table }: TableOptions = {}): Drawing {
  return table({ width, height: 74, colour });
}

/** A desk with a column of drawers at its right. */
export function desk({ width: w = 340, height: h = 140, colour = WOOD.table }: TableOptions = {}): Drawing {
  const drawers = [0, 1, 2].map((i) => {
    const y = -h + 34 + i * ((h - 44) / 3);
    return stack(
      front(w * 0.2 + 8, y, w * 0.26 - 16, (h - 44) / 3 - 6, colour),
      handle(w * 0.33, y + (h - 44) / 6 - 3),
    );
  });
  return withTops(
    [[-w / 2 + 6, -h + 3, w - 12]],
    groundShadow(w, 24),
    block(-w * 0.46, 0, 20, h - 8, shade(colour, 0.16), 6),
    cel(path`M${-w * 0.44},${-h + 18}h${w * 0.7}v18h${-w * 0.7}z`, shade(colour, 0.12), { line: 3.5 }),
    block(w * 0.2, 0, w * 0.26, h - 8, colour, 6),
    drawers,
    cel(roundRect(-w / 2, -h, w, 22, 10), light(colour, 0.12)),
  );
}

/** A school desk for one, with an open compartment. */
export function schoolDesk({ width: w = 150, height: h = 112, colour = WOOD.floor }: TableOptions = {}): Drawing {
  return withTops(
    [[-w / 2 + 4, -h + 3, w - 8]],
    groundShadow(w, 18),
    block(-w * 0.42, 0, 12, h - 8, '#7C8CB8', 4),
    block(w * 0.42 - 12, 0, 12, h - 8, '#7C8CB8', 4),
    cel(roundRect(-w * 0.4, -h + 16, w * 0.8, 30, 5), shade(colour, 0.4), { shift: [0, 6] }),
    cel(roundRect(-w / 2, -h, w, 20, 8), colour),
  );
}

/** A shop or reception counter with panels on its front. */
export function counter({
  width: w = 420,
  height: h = 170,
  colour = C.teal,
  cloth = '#FFF6E6',
}: TableOptions = {}): Drawing {
  const count = Math.max(2, Math.round(w / 130));
  const step = (w - 28) / count;
  return withTops(
    [[-w / 2, -h + 3, w]],
    groundShadow(w * 1.02, 22),
    block(-w / 2 + 6, 0, w - 12, h - 10, colour, 6),
    Array.from({ length: count }, (_, i) => front(-w / 2 + 20 + i * step, -h + 42, step - 12, h - 76, colour, 10)),
    cel(path`M${-w / 2 + 6},-18h${w - 12}v18h${-w + 12}z`, shade(colour, 0.4), { line: 3.5 }),
    cel(roundRect(-w / 2 - 6, -h, w + 12, 26, 10), cloth),
  );
}

/** A market stall: counter, two posts and a striped awning 300 above the ground. */
export function stall({ width: w = 300, colour = C.red, cloth = '#FFF9EE' }: TableOptions = {}): Drawing {
  return withTops(
    [[-w * 0.5, -118, w]],
    groundShadow(w * 1.05, 24),
    block(-w * 0.46, 0, 14, 290, WOOD.rail, 5),
    block(w * 0.46 - 14, 0, 14, 290, WOOD.rail, 5),
    block(-w / 2, 0, w, 104, WOOD.table, 8),
    [0, 1, 2, 3].map((i) => line(path`M${-w * 0.3 + i * w * 0.2},-84v70`, shade(WOOD.table, 0.3), 4)),
    cel(roundRect(-w * 0.54, -120, w * 1.08, 24, 9), light(WOOD.table, 0.2)),
    at(awning(w * 1.16, colour, cloth), 0, -334),
  );
}
