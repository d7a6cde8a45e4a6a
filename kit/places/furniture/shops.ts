/** What small shops are made of: pigeonholes, curtains, rails, cubicles, ladders. The origin is the middle of the feet. */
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
  words,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { BRASS, block, glint, STEEL } from './parts.ts';

export interface PigeonholeOptions {
  columns?: number;
  rows?: number;
  /** Size of one hole. */
  cell?: [width: number, height: number];
  colour?: string;
  /** One thing a hole, from the upper left, each on its own foot; `null` leaves a hole empty. */
  goods?: readonly (Drawing | null)[];
}

/** Open compartments in a wall, each for one thing. */
export function pigeonholes(options: PigeonholeOptions = {}): Drawing {
  const { columns = 3, rows = 4, cell = [100, 92], colour = WOOD.rail, goods = [] } = options;
  const [cw, ch] = cell;
  const [w, h] = [columns * cw + 16, rows * ch + 16];
  const dark = mix(shade(colour, 0.4), '#6A4560', 0.25);
  const holes = Array.from({ length: columns * rows }, (_, i) => {
    const [x, y] = [-w / 2 + 8 + (i % columns) * cw, -h + 8 + Math.floor(i / columns) * ch];
    const thing = goods[i];
    const fit = thing ? Math.min(1, (cw - 22) / thing.width, (ch - 16) / thing.height) : 1;
    return stack(
      cel(roundRect(x + 5, y + 5, cw - 10, ch - 10, 5), dark, { line: 3.5, shift: [0, 9] }),
      thing &&
        at(thing, x + cw / 2 - (thing.x + thing.width / 2) * fit, y + ch - 7 - (thing.y + thing.height) * fit, {
          scale: fit,
        }),
    );
  });
  return stack(cel(roundRect(-w / 2, -h, w, h, 8), colour), holes);
}

/** A half-length curtain in a doorway, with a word on it; origin in the middle of the rail. */
export function doorCurtain({ width: w = 180, height: h = 150, colour = '#4F7FC0', text = '' } = {}): Drawing {
  const half = (from: number) => {
    const x = -w / 2 + from * (w / 2);
    return cel(path`M${x + 2},0h${w / 2 - 4}l${from ? 5 : -3},${h}q${-w / 8},8 ${-w / 4},0t${-w / 4 + 2},0z`, colour, {
      inside: line(path`M${x + w * 0.14},0v${h}M${x + w * 0.34},0v${h}`, shade(colour, 0.24), 4),
    });
  };
  return stack(
    half(0),
    half(1),
    text && at(words(text, Math.min(62, w * 0.3), { colour: '#FFF6E3', spacing: 0.5, width: w - 30 }), 0, h * 0.5),
    rod(path`M${-w / 2 - 12},0h${w + 24}`, WOOD.rail, 7),
  );
}

/** A ladder that leans; `lean` is how far its top stands aside. */
export function ladder({ height: h = 340, lean = 60, colour = WOOD.table as string } = {}): Drawing {
  const rung = (t: number) => path`M${-26 + lean * t},${-h * t}h52`;
  const rungs = [0.12, 0.27, 0.42, 0.57, 0.72, 0.87].map(rung).join('');
  const rails = path`M-28,-4L${-28 + lean},${-h}M28,-4L${28 + lean},${-h}`;
  return stack(rod(rungs, light(colour, 0.2), 7), rod(rails, colour, 11));
}

/** A rail on wheels full of clothes. */
export function clothesRail({ width: w = 260, height: h = 250, colours = [] as string[] } = {}): Drawing {
  const tints = colours.length ? colours : [C.red, '#5B7FD0', C.yellow, '#7CCB8E', '#E9E2F5', C.purple, C.orange];
  const frame = path`M${-w / 2},-16V${-h}H${w / 2}V-16`;
  const count = Math.floor((w - 50) / 38);
  const step = (w - 50) / count;
  const hangers = Array.from({ length: count }, (_, i) => {
    const x = -w / 2 + 25 + (i + 0.5) * step;
    const colour = tints[i % tints.length] ?? C.red;
    const long = h * (0.5 + 0.1 * ((i * 2) % 3));
    const shape =
      i % 3 === 1
        ? path`M${x - 8},${-h + 18}h16l8,14l-5,22l15,${long - 40}h-52l15,${-long + 40}l-5,-22z`
        : path`M${x - 8},${-h + 18}h16l16,15v${long * 0.8}h-48v${-long * 0.8}z`;
    const seam = line(path`M${x},${-h + 34}v${long * 0.5}`, shade(colour, 0.3), 3.5);
    return stack(line(path`M${x},${-h}v18`, INK, 4), cel(shape, colour, { line: 4, inside: seam }));
  });
  return stack(
    groundShadow(w * 1.06, 16),
    rod(frame, STEEL, 8),
    rod(path`M${-w / 2},-44H${w / 2}`, STEEL, 5, { line: 4 }),
    hangers,
    [-w / 2, w / 2].map((x) => cel(ellipse(x, -9, 9), '#6E6486', { line: 4 })),
  );
}

/** The dark room of a fitting cubicle, 190 wide: stand people in it before its curtain. */
export function cubicle({ width: w = 190, height: h = 350, colour = '#B98FD0' } = {}): Drawing {
  return stack(
    cel(roundRect(-w / 2 - 14, -h - 20, w + 28, h + 20, 12), light(colour, 0.45)),
    cel(path`M${-w / 2},${-h}h${w}v${h}h${-w}z`, mix(colour, '#3B2A63', 0.42), { line: 3.5, shift: [0, 18] }),
    cel(roundRect(-w * 0.36, -h * 0.72, w * 0.3, 10, 5), BRASS, { line: 3 }),
    block(-w * 0.4, -6, w * 0.34, 62, WOOD.table, 6),
  );
}

/** The curtain of a cubicle; it ends above the floor, so feet show. Origin in the middle of the threshold. */
export function cubicleCurtain({
  width: w = 190,
  height: h = 350,
  colour = C.red as string,
  leaf = 'shut' as Leaf,
} = {}): Drawing {
  const reach = { shut: 1, ajar: 0.74, open: 0.24 }[leaf] * w;
  const foot = -46;
  const folds = Math.max(3, Math.round(reach / 30));
  const hem = Array.from({ length: folds }, () => path`q${-reach / folds / 2},13 ${-reach / folds},0`).join('');
  const shape = path`M${-w / 2},${-h + 12}h${reach}L${-w / 2 + reach},${foot}${hem}z`;
  const lines = Array.from(
    { length: folds - 1 },
    (_, i) => path`M${-w / 2 + ((i + 1) * reach) / folds},${-h + 16}V${foot}`,
  );
  return stack(
    cel(shape, colour, { shift: [-6, -4], inside: line(lines.join(''), shade(colour, 0.3), 4) }),
    rod(path`M${-w / 2 - 8},${-h + 10}h${w + 16}`, BRASS, 7),
  );
}

/** A tall mirror on a foot; `reflected` stands in it on its own feet. */
export function tallMirror({
  width: w = 130,
  height: h = 300,
  colour = WOOD.rail as string,
  reflected = undefined as Drawing | undefined,
} = {}): Drawing {
  const glass = roundRect(-w / 2 + 13, -h + 13, w - 26, h - 46, 26);
  return stack(
    groundShadow(w * 1.15, 18),
    block(-w * 0.5, 0, w, 16, shade(colour, 0.2), 7),
    cel(roundRect(-w / 2, -h, w, h - 16, 36), colour),
    cel(glass, '#D6F1FB', {
      line: 3.5,
      shade: '#A8D4EC',
      inside: stack(reflected && at(reflected, 0, -40), glint(-w / 2, -h, w, h)),
    }),
  );
}

/** A tailor's dummy on its pole, dressed in a colour. */
export function dummy({ colour = C.pink as string, height: h = 280 } = {}): Drawing {
  const body =
    'M-20,-250Q-46,-244 -50,-214Q-44,-186 -34,-168Q-30,-150 -40,-118H40Q30,-150 34,-168Q44,-186 50,-214Q46,-244 20,-250Q14,-262 0,-262Q-14,-262 -20,-250z';
  const skirt = 'M-40,-122H40L74,-42Q40,-30 0,-32T-74,-42z';
  const pole = 'M0,-10V-110M-34,-8H34';
  return at(
    stack(
      groundShadow(90, 14),
      rod(pole, WOOD.rail, 8),
      cel(skirt, light(colour, 0.14), { inside: line('M-18,-116L-34,-34M18,-116L34,-34', shade(colour, 0.3), 4) }),
      cel(body, colour, { inside: fill('M-60,-270H60V-236Q0,-214 -60,-236z', '#F3DFC8') }),
      cel(roundRect(-40, -130, 80, 15, 6), BRASS, { line: 3.5 }),
      cel(ellipse(0, -270, 13, 11), WOOD.rail),
    ),
    0,
    0,
    { scale: h / 280 },
  );
}

/** A wooden shop sign; origin in its middle. */
export function shopSign(text: string, { width: w = 250, colour = '#8A4A3A' } = {}): Drawing {
  return stack(
    cel(roundRect(-w / 2, -33, w, 66, 12), colour),
    cel(roundRect(-w / 2 + 10, -23, w - 20, 46, 7), mix(colour, '#3D2436', 0.25), { line: 0, shift: [0, 4] }),
    words(text, 38, { colour: '#FFE08A', width: w - 44, spacing: 0.1 }),
  );
}
