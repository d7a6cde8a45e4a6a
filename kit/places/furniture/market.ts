/** What sells under the open sky: stalls with trays, a cook's counter with steam, bamboo steamers, old wooden shop fronts. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
  words,
} from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import type { Leaf } from '../plans/plan.ts';
import { lampsBurn } from '../setting.ts';
import { awning } from './parts.ts';

/** Things side by side on a width, each on its foot, made smaller when they would not fit. */
export function displayed(goods: readonly Drawing[], width: number, foot: number): Drawing {
  const cell = width / Math.max(1, goods.length);
  return stack(
    goods.map((thing, i) => {
      const fit = Math.min(1, (cell + 14) / thing.width);
      return at(
        thing,
        -width / 2 + (i + 0.5) * cell - (thing.x + thing.width / 2) * fit,
        foot - (thing.y + thing.height) * fit + 5,
        { scale: fit },
      );
    }),
  );
}

/** Steam that rises, `gap` between its strands; origin where it begins: `at(vapour(60, 2), 0, -44)`. */
export function vapour(height = 90, strands = 3, gap = 26): Drawing {
  const wave = (x: number) => path`M${x},0q${-height * 0.16},${-height * 0.22} 0,${-height * 0.44}t0,${-height * 0.44}`;
  const waves = Array.from({ length: strands }, (_, i) => wave((i - (strands - 1) / 2) * gap));
  return line(waves.join(''), '#FFFFFF', Math.max(6, Math.min(10, height * 0.14)), { opacity: 0.8 });
}

/** Bamboo steamers in a tower; origin at its foot. */
export function steamers({ width: w = 104, count = 3 } = {}): Drawing {
  const tray = (i: number) =>
    cel(roundRect(-w / 2, -(i + 1) * 34, w, 34, 8), '#E9BE7A', {
      line: 4,
      inside: line(path`M${-w / 2},${-i * 34 - 10}h${w}`, '#B98A48', 5),
    });
  return withTops(
    [[-w / 2 + 8, -count * 34 - 12, w - 16]],
    Array.from({ length: count }, (_, i) => tray(i)),
    cel(path`M${-w / 2},${-count * 34}Q0,${-count * 34 - 36} ${w / 2},${-count * 34}z`, '#F2CE92', { line: 4 }),
    at(vapour(70), 0, -count * 34 - 30),
  );
}

/** A market stall: an awning on posts, trays with goods that lean toward the viewer, a price on each. Origin at its foot. */
export function marketStall({
  width: w = 310,
  colour = C.red as string,
  goods = [] as readonly Drawing[],
  sign = '',
  ice = false,
} = {}): Drawing {
  const post = (x: number) => cel(path`M${x - 7},0V-318h14V0z`, WOOD.dark, { line: 4 });
  const tray = ice ? '#D9F0FA' : '#8FCB6E';
  return withTops(
    [[-w / 2 + 10, -108, w - 20]],
    groundShadow(w, 22),
    post(-w / 2 + 14),
    post(w / 2 - 14),
    cel(path`M${-w / 2 + 4},-132H${w / 2 - 4}L${w / 2 + 8},-62H${-w / 2 - 8}z`, tray, {
      shift: [0, -8],
      inside: ice
        ? fill(
            Array.from({ length: 12 }, (_, i) => ellipse(-w / 2 + 20 + i * (w / 12), -84 - (i % 3) * 14, 13, 8)).join(
              '',
            ),
            '#FFFFFF',
          )
        : undefined,
    }),
    displayed(goods.slice(0, Math.ceil(goods.length / 2)), w - 40, -108),
    displayed(goods.slice(Math.ceil(goods.length / 2)), w - 30, -72),
    cel(path`M${-w / 2 - 8},-64H${w / 2 + 8}V0H${-w / 2 - 8}z`, WOOD.table, {
      inside: line(path`M${-w / 2},-32h${w}`, shade(WOOD.table, 0.3), 4),
    }),
    at(awning(w * 0.98, colour), 0, -336),
    sign &&
      at(stack(cel(roundRect(-52, -22, 104, 44, 7), '#FFF6E3', { line: 4 }), words(sign, 27, { width: 92 })), 0, -32, {
        turn: -3,
      }),
  );
}

/** A cook's stall: a counter with a long awning and bulbs; who cooks stands behind it. Things stand on it 150 above its foot. */
export function cookStall({ width: w = 560, colour = C.red as string, sign = '馄饨' } = {}): Drawing {
  return stack(
    groundShadow(w, 26),
    cel(roundRect(-w / 2, -152, w, 26, 8), WOOD.rail),
    cel(path`M${-w / 2 + 14},-128H${w / 2 - 14}V0H${-w / 2 + 14}z`, light(colour, 0.1), {
      inside: fill(
        Array.from({ length: 5 }, (_, i) => path`M${-w / 2 + 40 + i * (w / 5)},-140h${w / 10}v150h${-w / 10}z`).join(
          '',
        ),
        light(colour, 0.35),
      ),
    }),
    at(stack(cel(roundRect(-w * 0.2, -38, w * 0.4, 76, 10), '#FFF3D0'), words(sign, 54, { width: w * 0.36 })), 0, -64),
  );
}

/** The roof over a cook's stall, on two posts, with bulbs along its edge. Origin at its foot. */
export function stallRoof({ width: w = 620, height: h = 390, colour = C.red as string } = {}): Drawing {
  const bulbs = Array.from({ length: 9 }, (_, i) =>
    cel(ellipse(-w / 2 + 30 + (i * (w - 60)) / 8, -h + 96 + (i % 2) * 4, 9), lampsBurn() ? '#FFF0A8' : '#FFFBE8', {
      line: 3,
    }),
  );
  const post = (x: number) => cel(path`M${x - 9},0V${-h + 20}h18V0z`, WOOD.dark, { line: 4 });
  return stack(post(-w / 2 + 26), post(w / 2 - 26), at(awning(w * 0.98, colour), 0, -h), bulbs);
}

/** The wooden front of an old shop under tiled eaves: shut by planks, ajar with one plank gone, or open with its goods. Origin at its foot. */
export function oldShop({
  width: w = 250,
  height: h = 300,
  colour = '#B5633F',
  sign = '',
  goods = [] as readonly Drawing[],
  leaf = 'open' as Leaf,
  roof = '#6E7FA8',
} = {}): Drawing {
  const inner = w - 44;
  const boards = Math.round(inner / 32);
  const gone = leaf === 'ajar' ? Math.floor(boards / 2) : -1;
  const planks = Array.from({ length: boards }, (_, i) =>
    i === gone
      ? false
      : cel(
          path`M${-inner / 2 + (i * inner) / boards},${-h + 84}h${inner / boards - 2}V-6h${-inner / boards + 2}z`,
          light(colour, 0.16 + (i % 2) * 0.08),
          { line: 3.5 },
        ),
  );
  const shelf = (y: number) => cel(roundRect(-inner / 2, y, inner, 12, 4), WOOD.rail, { line: 3.5 });
  return stack(
    cel(path`M${-w / 2},0V${-h}h${w}V0z`, colour),
    cel(
      path`M${-inner / 2},${-h + 80}h${inner}V-4h${-inner}z`,
      lampsBurn() && leaf !== 'shut' ? '#FFCF86' : '#5F4468',
      { line: 4, shift: [0, 9] },
    ),
    leaf === 'open' &&
      stack(
        shelf(-142),
        displayed(goods.slice(0, Math.ceil(goods.length / 2)), inner - 12, -142),
        cel(path`M${-inner / 2},-66h${inner}V-4h${-inner}z`, light(colour, 0.24), { line: 4 }),
        displayed(goods.slice(Math.ceil(goods.length / 2)), inner - 12, -66),
      ),
    leaf !== 'open' && planks,
    cel(roundRect(-w * 0.36, -h + 18, w * 0.72, 52, 6), '#3F3560', {
      inside: line(roundRect(-w * 0.36 + 6, -h + 24, w * 0.72 - 12, 40, 4), '#E0B25A', 3),
    }),
    sign && at(words(sign, 34, { colour: '#FFE08A', width: w * 0.6 }), 0, -h + 44),
    at(tiledRoof(w * 1.02, 62, roof), 0, -h + 4),
  );
}
