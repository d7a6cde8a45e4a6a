/** Furniture of old country houses: heavy, dark and square. The origin is the middle of the feet. */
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
import { setting } from '../setting.ts';
import { luckySign } from '../weather.ts';
import { BRASS, block, knob } from './parts.ts';

const DARK = '#8E4F36';

export interface CountryOptions {
  width?: number;
  height?: number;
  colour?: string;
}

/** A carved apron between two legs, as under all such tables. */
function apron(w: number, top: number, colour: string): Drawing {
  return cel(
    path`M${-w / 2},${top}h${w}v18q-20,2 -24,18q-12,-12 -34,-10H${-w / 2 + 58}q-22,-2 -34,10q-4,-16 -24,-18z`,
    shade(colour, 0.1),
    { line: 3.5 },
  );
}

/** The square table for eight guests of honour; things stand on it at 140. */
export function squareTable({ width: w = 210, height: h = 140, colour = DARK }: CountryOptions = {}): Drawing {
  return stack(
    groundShadow(w, 22),
    block(-w * 0.46, 0, 22, h - 8, colour, 5),
    block(w * 0.46 - 22, 0, 22, h - 8, colour, 5),
    apron(w * 0.84, -h + 22, colour),
    cel(roundRect(-w / 2, -h, w, 26, 8), light(colour, 0.14)),
  );
}

/** The long table on the wall for clock, vase and ancestors, its ends turned up; things stand on it at 176. */
export function altarTable({ width: w = 560, height: h = 176, colour = DARK }: CountryOptions = {}): Drawing {
  return stack(
    groundShadow(w, 20),
    block(-w * 0.44, 0, 22, h - 8, colour, 5),
    block(w * 0.44 - 22, 0, 22, h - 8, colour, 5),
    apron(w * 0.84, -h + 22, colour),
    cel(
      path`M${-w / 2 + 12},${-h}H${w / 2 - 12}Q${w / 2 + 8},${-h - 2} ${w / 2 + 16},${-h - 22}V${-h + 14}q0,10 -12,10H${-w / 2 - 4}q-12,0 -12,-10V${-h - 22}Q${-w / 2 - 8},${-h - 2} ${-w / 2 + 12},${-h}z`,
      light(colour, 0.1),
    ),
  );
}

/** A straight armchair in which grandfathers sit; its seat lies 96 high. */
export function elderChair({ width: w = 130, colour = DARK }: CountryOptions = {}): Drawing {
  const rails = path`M${-w * 0.44},0V-232M${w * 0.44},0V-232M${-w * 0.44},-228Q0,-262 ${w * 0.44},-228`;
  const arms = path`M${-w * 0.52},-152h26M${w * 0.52},-152h-26M${-w * 0.52},-152V-96M${w * 0.52},-152V-96`;
  return withTops(
    [[-w * 0.46, -98, w * 0.92]],
    groundShadow(w * 1.15, 18),
    rod(rails, colour, 12),
    cel(roundRect(-w * 0.17, -236, w * 0.34, 146, 5), light(colour, 0.12), { line: 3.5 }),
    cel(ellipse(0, -186, w * 0.1), BRASS, { line: 3 }),
    rod(arms, colour, 11),
    apron(w * 0.86, -80, colour),
    cel(roundRect(-w * 0.54, -104, w * 1.08, 26, 7), light(colour, 0.14)),
    rod(path`M${-w * 0.44},-20h${w * 0.88}`, colour, 7),
  );
}

/** A bed of bricks that is heated from below, a low table and folded quilts on it; one sits on it at 112. */
export function brickBed({ width: w = 520, colour = '#C9825C' }: CountryOptions = {}): Drawing {
  const h = 112;
  const rows = [0, 1, 2]
    .map((i) => {
      const y = -h + 46 + i * 22;
      const joints = Array.from(
        { length: Math.floor(w / 62) },
        (_, k) => path`M${-w / 2 + 34 + k * 62 + (i % 2) * 30},${y}v22`,
      );
      return path`M${-w / 2},${y}H${w / 2}${joints.join('')}`;
    })
    .join('');
  const quilt = (y: number, tint: string, width: number) =>
    cel(roundRect(-w / 2 + 14, y, width, 30, 12), tint, {
      inside: line(path`M${-w / 2 + 34},${y + 15}h${width - 40}`, light(tint, 0.6), 5, { dash: '2 16' }),
    });
  return withTops(
    [[-w / 2 + 150, -108, w - 160]],
    groundShadow(w, 24),
    quilt(-h - 92, C.pink, 118),
    quilt(-h - 62, '#4FA88A', 124),
    quilt(-h - 32, C.red, 130),
    cel(roundRect(-w / 2, -h + 14, w, h - 14, 6), colour, { inside: line(rows, shade(colour, 0.3), 4) }),
    cel(path`M${w * 0.2 - 34},0v-34q0,-28 34,-28t34,28v34z`, '#4A2F52', {
      shift: [0, 8],
      inside: fill(ellipse(w * 0.2, 2, 24, 20), C.orange),
    }),
    cel(roundRect(-w / 2 - 8, -h, w + 16, 24, 8), '#F0D9A0'),
  );
}

/** A tiled stove with two iron pans and its chimney; `on` shows the fire. */
export function countryStove({
  width: w = 270,
  colour = '#F3E6D0',
  on = true,
}: CountryOptions & { on?: boolean } = {}): Drawing {
  const mouth = path`M-36,0v-46q0,-30 36,-30t36,30v46z`;
  const fire = stack(
    fill('M-26,2q-8,-26 6,-44q2,14 10,12q-2,-18 12,-30q0,18 10,24q6,-4 6,-12q14,22 4,50z', C.orange),
    fill('M-12,2q-2,-18 8,-28q2,12 8,12q6,8 0,16z', '#FFE07A'),
  );
  const pan = (x: number) =>
    stack(
      cel(path`M${x - 50},-132h100q-6,22 -50,22t-50,-22z`, '#5B5470'),
      cel(path`M${x - 48},-136q48,-44 96,0z`, WOOD.rail),
      cel(ellipse(x, -160, 9), WOOD.dark, { line: 3.5 }),
    );
  return withTops(
    [[-w / 2, -134, w * 0.8]],
    groundShadow(w, 22),
    cel(path`M${w * 0.36},-126V-620h48V-126z`, light(colour, 0.2), { shift: [-9, 0] }),
    cel(roundRect(-w / 2, -126, w, 126, 10), colour, {
      inside: line(
        path`M${-w / 2},-84h${w}M${-w / 2},-42h${w}M${-w * 0.3},-126v42M${w * 0.2},-126v42M${-w * 0.4},-42v42M${w * 0.4},-84v42`,
        shade(colour, 0.16),
        4,
      ),
    }),
    cel(mouth, '#4A2F52', { shift: [0, 8], inside: on && fire ? fire : undefined }),
    pan(-w * 0.24),
    pan(w * 0.2),
    cel(roundRect(-w / 2 - 8, -136, w + 16, 20, 7), '#B56F5C'),
  );
}

/** The double door of an old house, with rings and a high sill; at New Year two guards watch it. */
export function houseDoors({
  width: w = 260,
  height: h = 360,
  colour = '#A8483C',
  leaf = 'shut' as Leaf,
  outside = undefined as Drawing | undefined,
} = {}): Drawing {
  const gap = { shut: 0, ajar: 22, open: w * 0.34 }[leaf];
  const wing = (side: 1 | -1) => {
    const [a, b] = [side * gap, side * (w / 2)];
    const lean = leaf === 'shut' ? 0 : gap * 0.3;
    const middle = (a + b) / 2;
    return stack(
      cel(path`M${a},${-h + lean}L${b},${-h}V-24L${a},${-24 + lean * 0.4}z`, colour, { line: 4, shift: [-5, -3] }),
      leaf !== 'open' && cel(ellipse(a + side * 24, -h * 0.48, 13), BRASS, { line: 3.5 }),
      leaf !== 'open' && line(ellipse(a + side * 24, -h * 0.48 + 15, 12), INK, 5),
      setting().festive && leaf !== 'open' && at(luckySign(w * 0.2, side < 0 ? '福' : '喜'), middle, -h * 0.7),
    );
  };
  return stack(
    cel(roundRect(-w / 2 - 24, -h - 24, w + 48, h + 24, 6), shade(colour, 0.3)),
    cel(path`M${-w / 2},${-h}h${w}V0h${-w}z`, setting().time === 'day' ? '#D6F4FF' : '#5B56A0', {
      line: 3.5,
      shift: [0, 0],
      inside: outside,
    }),
    wing(-1),
    wing(1),
    cel(roundRect(-w / 2 - 34, -30, w + 68, 30, 5), shade(colour, 0.16)),
  );
}

/** A tall painted scroll with a couplet at each side; origin in the middle of its upper edge. */
export function wallScroll(
  motif: Drawing,
  texts: readonly [string, string] = ['饭要趁热', '话要慢说'],
  height = 220,
): Drawing {
  const side = (x: number, text: string) =>
    stack(
      cel(roundRect(x - 21, 10, 42, height - 20, 3), setting().festive ? C.red : '#F6E3C4', { line: 3.5 }),
      [...text].map((sign, i) =>
        at(
          words(sign, 30, { colour: setting().festive ? '#FFE08A' : INK }),
          x,
          10 + ((i + 0.5) * (height - 20)) / text.length,
        ),
      ),
    );
  const [w, h] = [150, height];
  const fit = Math.min((w - 34) / motif.width, (h - 50) / motif.height, 1.4);
  return stack(
    side(-112, texts[0]),
    side(112, texts[1]),
    cel(roundRect(-w / 2, 0, w, h, 4), '#E3C79A'),
    fill(roundRect(-w / 2 + 11, 18, w - 22, h - 36, 2), '#FFF8E6'),
    at(motif, -(motif.x + motif.width / 2) * fit, h / 2 - (motif.y + motif.height / 2) * fit, { scale: fit }),
    [0, h].map((y) => cel(roundRect(-w / 2 - 10, y - 7, w + 20, 14, 7), WOOD.dark, { line: 4 })),
    knob(0, -4),
  );
}
