/** Where people hide things at home: behind wallpaper, under boards and tiles, in the bed. Shut they hardly show; what lies in them is put behind their piece. */
import {
  at,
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
  polygon,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { block } from './parts.ts';

export interface HidingOptions {
  width?: number;
  height?: number;
  colour?: string;
  leaf?: Leaf;
}

/** A hole in a wall; the paper over it is a piece of its own. Origin in its middle. */
export function wallHole({ width: w = 120, height: h = 110, colour = '#C98A6A' }: HidingOptions = {}): Drawing {
  const [x, y] = [w / 2 - 8, h / 2 - 8];
  const rim = polygon(
    [-x, -y * 0.6],
    [-x * 0.5, -y],
    [x * 0.4, -y * 0.92],
    [x, -y * 0.5],
    [x * 0.92, y * 0.7],
    [x * 0.3, y],
    [-x * 0.7, y * 0.9],
    [-x * 0.94, y * 0.3],
  );
  const bricks = path`M${-w},${-h * 0.2}H${w}M${-w},${h * 0.2}H${w}M${-w * 0.2},${-h * 0.2}V${h * 0.2}`;
  return cel(rim, mix(colour, '#3B2A63', 0.6), {
    line: 4,
    shift: [0, 10],
    inside: line(bricks, shade(colour, 0.6), 4),
  });
}

/** A patch of wallpaper: sits flat, curls at a corner, or hangs down. Origin in its middle. */
export function loosePaper({
  width: w = 136,
  height: h = 124,
  colour = '#BFE3D6',
  leaf = 'shut',
}: HidingOptions = {}): Drawing {
  const [x, y] = [w / 2, h / 2];
  const back = light(colour, 0.6);
  if (leaf === 'shut')
    return stack(
      fill(roundRect(-x, -y, w, h, 3), light(colour, 0.14)),
      line(roundRect(-x, -y, w, h, 3), shade(colour, 0.24), 3.5),
    );
  if (leaf === 'ajar') {
    const c = w * 0.42;
    return stack(
      cel(polygon([-x, -y], [x - c, -y], [x, -y + c], [x, y], [-x, y]), light(colour, 0.1), { line: 3.5 }),
      cel(
        path`M${x - c},${-y}Q${x - c * 0.4},${-y + c * 0.5} ${x - c * 0.9},${-y + c * 0.9}Q${x - c * 0.4},${-y + c * 0.7} ${x},${-y + c}z`,
        back,
        { line: 3.5 },
      ),
    );
  }
  return cel(path`M${-x},${y - 16}H${x}l8,${h * 0.66}q${-w * 0.25},18 ${-w * 0.5},0t${-w * 0.55},0z`, back, {
    line: 4,
  });
}

/** A loose floor board, seen as the floor lies; open it leans beside its hole. Origin in its middle. */
export function looseBoard({ width: w = 170, colour = WOOD.floor, leaf = 'shut' }: HidingOptions = {}): Drawing {
  const shape = (dx: number, dy: number) =>
    polygon([-w / 2 + 12 + dx, -16 + dy], [w / 2 - 12 + dx, -16 + dy], [w / 2 + dx, 16 + dy], [-w / 2 + dx, 16 + dy]);
  const nails = [-0.42, 0.42].map((x) => fill(ellipse(x * w, 0, 4, 3), shade(colour, 0.5)));
  if (leaf === 'shut')
    return stack(cel(shape(0, 0), light(colour, 0.1), { line: 3.5, ink: shade(colour, 0.5) }), nails);
  const hole = cel(shape(0, 0), '#4A2F52', { line: 4, shift: [0, 9] });
  return stack(
    hole,
    leaf === 'ajar' ? cel(shape(w * 0.3, -6), colour) : at(cel(shape(0, 0), colour), w * 0.46, -26, { turn: -24 }),
  );
}

/** A tile of a hung ceiling; ajar it has slipped, open it hangs by one edge. Origin in the middle of the hole. */
export function ceilingTile({ width: w = 130, colour = '#F7F2EC', leaf = 'shut' }: HidingOptions = {}): Drawing {
  const shape = polygon([-w / 2 + 14, 20], [w / 2 - 14, 20], [w / 2, -20], [-w / 2, -20]);
  const hole = cel(shape, '#3F3566', { line: 4, shift: [0, 8] });
  if (leaf === 'shut') return cel(shape, colour, { line: 3.5, ink: shade(colour, 0.5) });
  if (leaf === 'ajar') return stack(hole, at(cel(shape, colour, { line: 4 }), w * 0.24, 3, { turn: 6 }));
  return stack(
    hole,
    cel(polygon([w / 2 - 14, 20], [w / 2, -20], [w / 2 + 14, 74], [w / 2 - 2, 108]), colour, { line: 4 }),
  );
}

/** A box bed whose mattress lifts like a lid: its hollow takes whatever must not be found. */
export function boxBed({ width: w = 400, colour = '#7CB7E8', leaf = 'shut' }: HidingOptions = {}): Drawing {
  const wood: string = WOOD.rail;
  const box = stack(
    groundShadow(w * 1.04, 28),
    block(-w / 2, 0, 26, w * 0.5, wood, 10),
    cel(roundRect(-w / 2 + 14, -w * 0.22, w - 18, w * 0.22, 8), wood, {
      inside: line(path`M${-w * 0.16},${-w * 0.2}v${w * 0.2}M${w * 0.18},${-w * 0.2}v${w * 0.2}`, shade(wood, 0.3), 4),
    }),
  );
  const mattress = stack(
    cel(roundRect(0, -w * 0.12, w - 40, w * 0.12, 16), '#FFFDF8'),
    cel(roundRect(w * 0.24, -w * 0.15, w * 0.66, w * 0.15, 14), colour, {
      inside: fill(
        [0.34, 0.5, 0.66, 0.82].map((x, i) => ellipse(w * x, -w * (i % 2 ? 0.04 : 0.1), 7)).join(''),
        '#FFFFFF',
        { opacity: 0.4 },
      ),
    }),
    cel(roundRect(w * 0.02, -w * 0.19, w * 0.2, w * 0.1, 16), '#FFFDF8'),
  );
  const turn = { shut: 0, ajar: -9, open: -30 }[leaf];
  const hollow =
    leaf !== 'shut' &&
    cel(path`M${-w / 2 + 26},${-w * 0.2}h${w - 42}l-8,${-w * 0.05}h${-w + 58}z`, '#4A2F52', { line: 4 });
  return withTops(
    [[-w * 0.16, -w * 0.34, w * 0.6]],
    box,
    hollow,
    at(mattress, -w / 2 + 24, -w * 0.21, { turn }),
    leaf === 'open' && line(path`M${w * 0.16},${-w * 0.24}V${-w * 0.52}`, INK, 8),
  );
}
