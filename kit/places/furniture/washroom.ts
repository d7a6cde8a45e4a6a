/** Water and tiles for many: pools and tubs that people stand in, cubicles whose doors end above the floor, basins in a row. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
  words,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { front, glint, knob, STEEL, WHITE_WARE } from './parts.ts';

/** The surface of water before people: from `-depth` at its far edge down. Put it in the front layer. Origin in the middle of its near edge. */
export function water({ width: w = 800, depth = 130, colour = '#7FD0E8' } = {}): Drawing {
  const ripples = Array.from({ length: 9 }, (_, i) => {
    const [x, y] = [((i * 0.618) % 1) * (w - 140) - w / 2 + 50, -depth + 24 + ((i * 29) % Math.max(20, depth - 40))];
    return path`M${x},${y}q12,-9 24,0t24,0t24,0`;
  });
  return stack(
    fill(
      path`M${-w / 2},${-depth}h${w}v${depth}h${-w}z`,
      gradient([
        [light(colour, 0.35), 0.5],
        [colour, 0.76],
      ]),
    ),
    line(path`M${-w / 2},${-depth}h${w}`, '#FFFFFF', 6, { opacity: 0.8 }),
    line(ripples.join(''), '#E6FAFF', 5, { opacity: 0.85 }),
  );
}

/** A round wooden tub for one or two, steaming; who sits in it is put behind its piece. */
export function woodenTub({ width: w = 250, height: h = 120, colour = WOOD.table as string } = {}): Drawing {
  const staves = Array.from(
    { length: 7 },
    (_, i) => path`M${-w * 0.4 + (i * w * 0.8) / 6},${-h}L${-w * 0.36 + (i * w * 0.72) / 6},0`,
  );
  const hoop = (y: number, k: number) => path`M${-w * k},${y}Q0,${y + 24} ${w * k},${y}`;
  return stack(
    groundShadow(w, 24),
    cel(path`M${-w / 2},${-h}Q0,${-h + 26} ${w / 2},${-h}L${w * 0.44},-12Q0,14 ${-w * 0.44},-12z`, colour, {
      inside: line(staves.join(''), shade(colour, 0.3), 4),
    }),
    rod(hoop(-h * 0.7, 0.487) + hoop(-h * 0.26, 0.455), '#FFD27A', 6),
  );
}

/** Curls of steam, `width` wide; origin in the middle of their foot. */
export function steam(width = 200): Drawing {
  const curl = (x: number, y: number) => path`M${x},${y}q-22,-26 0,-52t0,-52`;
  const all = Array.from({ length: Math.max(2, Math.round(width / 80)) }, (_, i) =>
    curl(-width / 2 + 30 + i * 80, (i % 2) * -24),
  );
  return line(all.join(''), '#FFFFFF', 13, { opacity: 0.6 });
}

/** A toilet cubicle whose door ends 50 above the floor: feet show. */
export function toiletCubicle({
  width: w = 170,
  height: h = 330,
  colour = '#8FB3D9',
  leaf = 'shut' as Leaf,
} = {}): Drawing {
  const reach = { shut: 1, ajar: 0.76, open: 0.3 }[leaf];
  const right = -w / 2 + 14 + (w - 28) * reach;
  const lean = leaf === 'shut' ? 0 : leaf === 'ajar' ? 9 : 22;
  return stack(
    cel(path`M${-w / 2},${-h}h${w}V-8h${-w}z`, shade(colour, 0.42), { line: 4, shift: [0, 16] }),
    at(
      stack(
        cel('M-40,-92h80q4,58 -40,58t-40,-58z', WHITE_WARE, { line: 4 }),
        cel(ellipse(0, -92, 42, 11), WHITE_WARE, { line: 3.5 }),
        cel('M-22,-36h44l6,30h-56z', WHITE_WARE, { line: 4 }),
      ),
      0,
      0,
    ),
    leaf !== 'shut' && cel(roundRect(w * 0.2, -170, 30, 26, 8), '#FFFFFF', { line: 3.5 }),
    cel(path`M${-w / 2 + 14},${-h + 24}L${right},${-h + 24 + lean}V${-50 - lean * 0.4}L${-w / 2 + 14},-50z`, colour, {
      shift: [-5, -4],
    }),
    leaf === 'shut' && front(-w / 2 + 32, -h + 46, w - 64, h * 0.28, colour),
    leaf !== 'open' && knob(right - 20, -h * 0.5, leaf === 'shut' ? C.red : C.green),
    [-1, 1].map((side) => cel(roundRect(side * (w / 2) - 8, -h - 8, 16, h + 8, 5), light(colour, 0.25))),
    cel(roundRect(-w / 2 - 10, -h - 14, w + 20, 20, 6), light(colour, 0.25)),
  );
}

/** A locker of its own, so that one may open. */
export function locker({
  width: w = 96,
  height: h = 300,
  colour = '#8FB3D9',
  number = '',
  leaf = 'shut' as Leaf,
  holding = undefined as Drawing | undefined,
} = {}): Drawing {
  const slits = [0, 1, 2].map((k) => path`M${-w * 0.26},${-h + 40 + k * 12}h${w * 0.52}`).join('');
  const body = cel(roundRect(-w / 2, -h, w, h, 6), colour);
  if (leaf === 'shut')
    return stack(
      body,
      front(-w / 2 + 7, -h + 10, w - 14, h - 22, colour, 5),
      line(slits, shade(colour, 0.5), 4),
      knob(w * 0.28, -h * 0.45, STEEL),
      number && tag(number, -h * 0.66),
    );
  const reach = leaf === 'ajar' ? w * 0.62 : w * 0.36;
  return stack(
    body,
    cel(roundRect(-w / 2 + 8, -h + 11, w - 16, h - 24, 4), shade(colour, 0.55), { line: 3.5, shift: [0, 12] }),
    line(path`M${-w / 2 + 10},${-h * 0.72}h${w - 20}`, light(colour, 0.2), 6),
    holding && at(holding, 0, -16),
    leaf === 'ajar'
      ? cel(path`M${-w / 2 + 8},${-h + 11}l${reach},10v${h - 38}l${-reach},6z`, light(colour, 0.15), { line: 4 })
      : cel(path`M${-w / 2 + 4},${-h + 11}l${-reach},14v${h - 32}l${reach},-6z`, light(colour, 0.15), { line: 4 }),
  );
}

function tag(text: string, y: number): Drawing {
  return stack(
    cel(roundRect(-17, y, 34, 24, 4), '#FFF3D0', { line: 3 }),
    at(words(text, 17, { width: 28 }), 0, y + 12),
  );
}

/** Basins under one long mirror, `count` of them. Origin in the middle of the foot. */
export function basinRow({ count = 2, colour = '#7CC7C0' } = {}): Drawing {
  const w = count * 150;
  return withTops(
    [[-w / 2, -126, w]],
    cel(roundRect(-w / 2, -370, w, 170, 12), '#D6F1FB', { shade: '#A8D4EC', inside: glint(-w / 2, -370, w, 170) }),
    groundShadow(w, 18),
    cel(roundRect(-w / 2 + 8, -104, w - 16, 92, 8), colour),
    cel(roundRect(-w / 2 - 4, -128, w + 8, 28, 10), WHITE_WARE),
    Array.from({ length: count }, (_, i) => {
      const x = (i - (count - 1) / 2) * 150;
      const tap = path`M${x},-126v-32q0,-14 15,-14t15,14v4`;
      return stack(
        front(x - 58, -94, 116, 70, colour),
        knob(x, -60),
        rod(tap, STEEL, 8),
        cel(ellipse(x, -124, 52, 8), '#BFE3F2', { line: 3.5 }),
      );
    }),
  );
}
