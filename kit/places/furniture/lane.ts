/** What stands and hangs in an old lane: doors on steps, letter boxes, barred windows, a notice board, wires, persimmons. */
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
import { tiledRoof } from '../buildings.ts';
import type { Leaf } from '../plans/plan.ts';
import { lampsBurn, setting } from '../setting.ts';
import { GLASS } from '../time.ts';
import { luckySign } from '../weather.ts';
import { BRASS, pane } from './parts.ts';

/** A double house door on three steps, with its number and a little roof; origin in the middle of the lowest step's foot. */
export function laneDoor({
  width: w = 190,
  height: h = 250,
  colour = '#3F8F86',
  number = '9',
  leaf = 'shut' as Leaf,
  steps = 3,
} = {}): Drawing {
  const foot = -steps * 20;
  const gap = { shut: 0, ajar: 15, open: w * 0.36 }[leaf];
  const lit = lampsBurn();
  const wing = (side: 1 | -1) => {
    const [a, b] = [side * gap, side * (w / 2)];
    const lean = leaf === 'shut' ? 0 : gap * 0.24;
    const [inner, outer] = [a + side * 12, b - side * 12];
    return stack(
      cel(path`M${a},${foot - h + lean}L${b},${foot - h}V${foot}L${a},${foot + lean * 0.3}z`, colour, {
        line: 4,
        shift: [-5, -3],
      }),
      leaf !== 'open' &&
        line(
          path`M${inner},${foot - h + 22}H${outer}V${foot - h * 0.54}H${inner}zM${inner},${foot - h * 0.4}H${outer}V${foot - 18}H${inner}z`,
          shade(colour, 0.3),
          4,
        ),
      leaf !== 'open' && cel(ellipse(a + side * 17, foot - h * 0.46, 8), BRASS, { line: 3 }),
      leaf !== 'open' && setting().festive && at(luckySign(48), (a + b) / 2, foot - h * 0.74),
    );
  };
  return stack(
    Array.from({ length: steps }, (_, i) => {
      const wide = w + 70 + (steps - i) * 44;
      return cel(roundRect(-wide / 2, -(i + 1) * 20, wide, 24, 5), light('#B9B4C8', i * 0.12), { shift: [0, -6] });
    }),
    cel(roundRect(-w / 2 - 20, foot - h - 20, w + 40, h + 20, 5), '#A8594A'),
    cel(path`M${-w / 2},${foot - h}h${w}V${foot}h${-w}z`, lit ? '#FFD98A' : '#4A3F6E', { line: 3.5, shift: [0, 0] }),
    leaf !== 'shut' &&
      fill(path`M-22,${foot - h + 70}h44v8h-44zM-40,${foot - 8}l14,-60h52l14,60z`, lit ? '#E0A25E' : '#6C5F96'),
    wing(-1),
    wing(1),
    at(tiledRoof(w + 92, 44, '#6E7FA8'), 0, foot - h - 18),
    at(
      stack(
        cel(roundRect(-24, -17, 48, 34, 6), '#3D6FD0', { line: 3.5 }),
        words(number, 24, { colour: '#FFFFFF', width: 40 }),
      ),
      w / 2 + 48,
      foot - h + 26,
    ),
  );
}

/** A rack of letter boxes; one of them is too full. Origin in its middle. */
export function letterBoxes({ columns = 3, rows = 3, colour = '#5CB88A' } = {}): Drawing {
  const [w, h] = [columns * 56, rows * 40];
  const all = Array.from({ length: columns * rows }, (_, i) => {
    const [x, y] = [-w / 2 + (i % columns) * 56, -h / 2 + Math.floor(i / columns) * 40];
    return stack(
      cel(roundRect(x + 3, y + 3, 50, 34, 4), light(colour, i % 4 === 1 ? 0.3 : 0), { line: 3 }),
      line(path`M${x + 13},${y + 14}h30`, INK, 5),
      fill(ellipse(x + 28, y + 27, 3.4), BRASS),
    );
  });
  const stuffed = at(
    stack(cel('M-17,-26h13v34h-13zM-3,-32h13v40h-13zM9,-22h11v28h-11z', '#FFF6E3', { line: 3 })),
    -w / 2 + 28 + 56 * (columns - 1),
    -h / 2 + 10,
  );
  return stack(cel(roundRect(-w / 2 - 7, -h / 2 - 7, w + 14, h + 14, 7), shade(colour, 0.3)), all, stuffed);
}

/** A window with bars as on ground floors, lit when it is dark, with a sill for things; origin in the middle of the sill. */
export function barredWindow({ width: w = 130, height: h = 120, colour = '#3F8F86', bars = true } = {}): Drawing {
  const rods = Array.from({ length: Math.round(w / 26) }, (_, i) => path`M${-w / 2 + 16 + i * 25},${-h - 4}V0`).join(
    '',
  );
  return withTops(
    [[-w / 2 - 12, 3, w + 24]],
    cel(roundRect(-w / 2 - 9, -h - 9, w + 18, h + 14, 5), colour),
    pane(-w / 2, -h, w, h, GLASS[setting().time], 3),
    line(path`M0,${-h}V0M${-w / 2},${-h * 0.6}h${w}`, colour, 7),
    bars && rod(rods, '#8E9BB8', 3.5, { line: 2.25 }),
    cel(roundRect(-w / 2 - 18, 0, w + 36, 17, 5), '#D9D3E2'),
  );
}

/** A board for notices on two posts under a small roof; without `notes` the usual ones hang there. Origin at its foot. */
export function noticeBoard({
  width: w = 420,
  height: h = 230,
  title = '通知',
  notes = [] as readonly Drawing[],
} = {}): Drawing {
  const sheets = notes.length
    ? notes
    : ['#FFF6E3', '#FFD9E2', '#CFEAF2', '#FFE9A8', '#D9F0D0'].map((paper, i) =>
        stack(
          cel(roundRect(-32, -40, 64, 80, 3), paper, { line: 3.5 }),
          line(path`M-20,-18h40M-20,-2h${i % 2 ? 30 : 40}M-20,14h24`, shade(paper, 0.4), 4),
          cel(ellipse(0, -34, 5), C.red, { line: 2 }),
        ),
      );
  const step = (w - 40) / sheets.length;
  return stack(
    at(groundShadow(w * 1.02, 20), 0, 0),
    cel(path`M${-w / 2 + 18},0v${-h - 60}h16v${h + 60}zM${w / 2 - 34},0v${-h - 60}h16v${h + 60}z`, WOOD.dark),
    cel(roundRect(-w / 2, -h - 62, w, h, 8), WOOD.rail),
    cel(roundRect(-w / 2 + 14, -h - 14, w - 28, h - 62, 4), '#5B9A78', { line: 3.5 }),
    at(words(title, 30, { colour: '#FFF6E3', line: 4, ink: WOOD.dark }), 0, -h - 36),
    sheets.map((sheet, i) =>
      at(sheet, -w / 2 + 20 + (i + 0.5) * step - sheet.x - sheet.width / 2, -h / 2 - 46 + (i % 2) * 10, {
        turn: ((i * 7) % 11) - 5,
      }),
    ),
    at(tiledRoof(w + 60, 40, '#6E7FA8'), 0, -h - 58),
  );
}

/** Wires across the lane, with birds' room between them; x from 0 to 1000. */
export function wires(y: number): Drawing {
  return line(
    path`M-10,${y}Q300,${y + 46} 640,${y + 8}T1010,${y + 20}M-10,${y + 22}Q360,${y + 70} 1010,${y - 6}`,
    '#5B4F78',
    4,
  );
}

/** A branch that hangs over a wall with ripe persimmons; it comes from the right, origin where it enters. */
export function persimmonBranch(count = 5): Drawing {
  const fruit = [
    [-70, 44],
    [-150, 66],
    [-214, 40],
    [-118, 14],
    [-262, 74],
    [-28, 66],
  ].slice(0, count);
  const leaves = [
    [-46, 6, 30],
    [-104, 40, -20],
    [-178, 20, 20],
    [-236, 44, -30],
    [-20, 38, -40],
    [-280, 40, 10],
  ];
  return stack(
    rod('M20,-14C-80,-20 -170,10 -290,44M-110,-4Q-140,30 -150,50M-40,-14Q-64,14 -70,30', WOOD.dark, 7, { line: 4 }),
    leaves.map(([x = 0, y = 0, turn = 0]) =>
      at(
        cel('M-24,0Q0,-24 26,0Q0,18 -24,0z', '#6CB95A', { line: 3.5, inside: line('M-18,0h34', '#4A8F48', 3) }),
        x,
        y,
        { turn },
      ),
    ),
    fruit.map(([x = 0, y = 0]) =>
      at(
        stack(
          cel('M-21,0C-22,-20 22,-20 21,0C20,22 -20,22 -21,0z', '#FF8A2E', { line: 4 }),
          fill('M-13,-13L0,-17L13,-13L4,-7L0,-2L-4,-7z', '#4F8F48'),
          fill(ellipse(-9, 0, 3.6, 5), '#FFD9A0'),
        ),
        x,
        y,
      ),
    ),
  );
}

/** A round table of stone, for chess or dinner; origin at its foot. */
export function stoneTable({ width: w = 220, colour = '#B9BFD2' } = {}): Drawing {
  return stack(
    groundShadow(w * 0.8, 22),
    cel(
      path`M${-w * 0.13},0Q${-w * 0.07},-50 ${-w * 0.16},-92h${w * 0.32}Q${w * 0.07},-50 ${w * 0.13},0z`,
      shade(colour, 0.1),
    ),
    cel(path`M${-w / 2},-104Q${-w / 2},-76 0,-72Q${w / 2},-76 ${w / 2},-104z`, shade(colour, 0.14)),
    cel(ellipse(0, -104, w / 2, w * 0.11), light(colour, 0.4)),
  );
}

/** A drum of stone to sit on. */
export function stoneStool({ colour = '#B9BFD2' } = {}): Drawing {
  return stack(
    groundShadow(84, 14),
    cel('M-32,0C-44,-18 -44,-36 -32,-52H32C44,-36 44,-18 32,0z', colour),
    cel(ellipse(0, -52, 34, 10), light(colour, 0.4)),
  );
}

/** An old tree that is wider than the picture is high; its crown is above. Origin at its foot. */
export function oldTrunk({ height: h = 560, colour = '#9A6A50' } = {}): Drawing {
  const shape = path`M-104,8Q-52,-20 -52,-110Q-56,-240 -78,${-h * 0.62}L-150,${-h}H-84L-34,${-h * 0.7}L-14,${-h}H56L52,${-h * 0.66}L128,${-h * 0.94}L156,${-h * 0.84}Q70,${-h * 0.56} 58,-150Q56,-30 112,8Q40,-4 10,10Q-40,-6 -104,8z`;
  const bark = path`M-24,-40q-8,-90 2,-170M16,-70q10,-100 0,-190M-40,-250q4,-40 -6,-70M30,-300q8,-30 20,-50`;
  return stack(
    groundShadow(280, 30),
    cel(shape, colour, { shift: [-12, -6], inside: line(bark, shade(colour, 0.3), 6) }),
    cel(ellipse(8, -150, 19, 25), '#4A3040', { line: 4 }),
  );
}

/** The crown of a large tree across the upper edge, from x 0 to `width`; it hangs down to about y 0. */
export function canopy(width: number, colour = '#5CB85C'): Drawing {
  const lobes = Math.ceil(width / 90);
  const step = width / lobes;
  const low = Array.from(
    { length: lobes },
    (_, i) => path`q${step / 2},${52 + ((i * 29) % 40)} ${step},${((i * 17) % 3) * 12 - 12}`,
  );
  const top = Array.from({ length: 5 }, (_, i) => path`q${-width / 10},${-90 - ((i * 37) % 50)} ${-width / 5},0`);
  const shine = Array.from({ length: lobes * 3 }, (_, i) =>
    ellipse(((i * 0.618 + 0.04) % 1) * width, -44 - ((i * 61) % 250), 26, 13),
  );
  return cel(path`M-12,-300V-10${low.join('')}L${width + 12},-300${top.join('')}z`, colour, {
    shift: [-8, -14],
    inside: fill(shine.join(''), light(colour, 0.4), { opacity: 0.7 }),
  });
}
