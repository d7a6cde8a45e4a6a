/** Houses and what stands along streets and in yards. The origin is the middle of the foot. */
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
  words,
} from '../draw/index.ts';
import { awning, glint, knob, pane, STEEL } from './furniture/parts.ts';
import { setting } from './setting.ts';
import { type DayTime, GLASS } from './time.ts';

/** A panes' colour by the time of day: lit from inside when it is dark. */
function glass(x: number, y: number, width: number, height: number, time = setting().time): Drawing {
  // An undefined `time` falls back to the hour of the current setting, read afresh at each call,
  // so the houses can hand on their optional `time` without checking it.
  return pane(x, y, width, height, GLASS[time], 6);
}

/**
 * Shared by `shopHouse` and `cottage`. The cottage reads only the sizes, colour, roof and time; a
 * sign, awning or goods given to it have no effect.
 */
export interface HouseOptions {
  width?: number;
  /**
   * Height of the walls alone. The roof adds to it: 12 for a flat one, 44 for a sloping one, 77
   * for the tiled one of `cottage`.
   */
  height?: number;
  colour?: string;
  /** Words on the sign over the shop. */
  sign?: string;
  awning?: string;
  /** A sloping roof in this colour; a flat one when left out. */
  roof?: string;
  /** Lights its windows; the place's hour when left out. */
  time?: DayTime;
  /** In the shop window; each stands on its foot. */
  goods?: Drawing[];
}

/** A town house with a shop below. */
export function shopHouse(options: HouseOptions = {}): Drawing {
  // `awning` becomes `cover` here because the imported function of that name is called further
  // down.
  const {
    width: w = 250,
    height: h = 500,
    colour = '#FFB77A',
    sign = '',
    awning: cover = C.red,
    roof,
    time,
    goods = [],
  } = options;
  // The lowest 224 are kept for shop, awning and sign, and each storey above takes 112: a height
  // of 500 gives floor(276 / 112) = 2. A house under 336 still gets one storey.
  const floors = Math.max(1, Math.floor((h - 224) / 112));
  const windows = Array.from({ length: floors * 2 }, (_, i) => {
    // Even numbers go left, odd ones right, and each pair is one storey lower, counted from the
    // top. The columns mirror each other, from -0.38 to -0.1 and from 0.1 to 0.38 of the width. In
    // the default house window 3 lands at x 25, y -354.
    const [x, y] = [i % 2 ? w * 0.1 : -w * 0.38, -h + 34 + Math.floor(i / 2) * 112];
    const box = stack(
      cel(roundRect(x - 6, y + 72, w * 0.28 + 12, 15, 5), WOOD.rail, { line: 3.5 }),
      fill([0.2, 0.5, 0.8].map((t) => ellipse(x + w * 0.28 * t, y + 68, 9, 7)).join(''), '#6CC95A'),
    );
    return stack(glass(x, y, w * 0.28, 74, time), i % 3 === 0 && box);
  });
  // Goods share 0.46 of the width in equal slots; the max avoids dividing by zero when there are
  // none. Each is centred in its slot and its lower edge put at -30, the top of the sill, by its
  // own bounds, so its origin does not matter. Three goods at width 250 get slots of 38.3, the
  // first centred at -80.8.
  const step = (w * 0.46) / Math.max(1, goods.length);
  return stack(
    cel(roundRect(-w / 2, -h, w, h, 6), colour, { shift: [-10, -5] }),
    windows,
    glass(-w * 0.42, -122, w * 0.5, 92, time),
    goods.map((thing, i) =>
      at(thing, -w * 0.4 + step * (i + 0.5) - thing.x - thing.width / 2, -30 - thing.y - thing.height),
    ),
    cel(path`M${-w * 0.46},-30h${w * 0.58}v30h${-w * 0.58}z`, shade(colour, 0.2), { line: 3.5 }),
    cel(roundRect(w * 0.16, -132, w * 0.26, 132, 6), '#B5713F'),
    glass(w * 0.2, -122, w * 0.18, 56, time),
    knob(w * 0.2, -50),
    at(awning(w + 16, cover), 0, -176),
    sign &&
      stack(
        cel(roundRect(-w * 0.4, -222, w * 0.8, 50, 12), '#FFF3D0'),
        at(words(sign, 32, { width: w * 0.7 }), 0, -197),
      ),
    roof
      ? cel(path`M${-w / 2 - 16},${-h + 6}l24,-50h${w - 16}l24,50z`, roof, {
          inside: line(path`M${-w / 2},${-h - 18}h${w}`, shade(roof, 0.3), 4),
        })
      : cel(roundRect(-w / 2 - 8, -h - 12, w + 16, 22, 6), shade(colour, 0.14)),
  );
}

/** A tiled roof with turned-up eaves, as on old houses; origin in the middle of its lower edge. */
export function tiledRoof(width: number, height = 74, colour = '#6E7FA8'): Drawing {
  // Here `w` is half the width, while in the houses it is the whole.
  const [w, h] = [width / 2, height];
  const shape = path`M${-w - 20},-16Q${-w},2 ${-w + 26},2H${w - 26}Q${w},2 ${w + 20},-16Q${w * 0.86},${-h * 0.4} ${w * 0.78},${-h}H${-w * 0.78}Q${-w * 0.86},${-h * 0.4} ${-w - 20},-16z`;
  const count = Math.max(5, Math.round(width / 34));
  // Seams between the tiles, so one fewer than `count`. `t` is a share of the width measured from
  // the middle; the factor 0.78 at the top makes the seams lean like the sides of the roof. At
  // width 330 with 10 tiles the first runs from x -103 down to -132.
  const rows = Array.from({ length: count - 1 }, (_, i) => {
    const t = (i + 1) / count - 0.5;
    return path`M${t * width * 0.78},${-h + 8}L${t * width},0`;
  }).join('');
  // The tile ends sit at half steps, between the seams, and are joined into one path so that a
  // single `cel` draws them.
  const edge = Array.from({ length: count }, (_, i) => ellipse(((i + 0.5) / count - 0.5) * (width - 20), 0, 9, 8)).join(
    '',
  );
  return stack(
    cel(shape, colour, { shift: [0, -9], inside: line(rows, shade(colour, 0.34), 5) }),
    cel(edge, light(colour, 0.12), { line: 3.5, shift: [-2, -2] }),
    cel(roundRect(-w * 0.82, -h - 11, w * 1.64, 19, 9), light(colour, 0.2)),
  );
}

/** A red paper lantern; origin where its string ends. */
export function lantern({
  size = 62,
  colour = '#F2503F',
  label = '',
}: {
  size?: number;
  colour?: string;
  label?: string;
} = {}): Drawing {
  const r = size / 2;
  const ribs = path`M${-r * 0.4},${r * 0.34}q${-r * 0.3},${r * 0.75} 0,${r * 1.5}M${r * 0.4},${r * 0.34}q${r * 0.3},${r * 0.75} 0,${r * 1.5}`;
  // String and tassel come first so that the body and its two caps cover their ends. The body
  // reaches from 0.24 to 1.96 of `r`, and the caps lie over exactly those two edges.
  return stack(
    line(path`M0,-18V${r * 0.3}`, INK, 5),
    line(path`M0,${r * 1.9}v${r * 0.7}M-6,${r * 2}v${r * 0.5}M6,${r * 2}v${r * 0.5}`, '#F0B93A', 4),
    cel(ellipse(0, r * 1.1, r * 1.06, r * 0.86), colour, { inside: line(ribs, shade(colour, 0.3), 4) }),
    cel(roundRect(-r * 0.44, r * 0.16, r * 0.88, r * 0.24, 4), '#FFCB3D', { line: 3.5 }),
    cel(roundRect(-r * 0.44, r * 1.8, r * 0.88, r * 0.24, 4), '#FFCB3D', { line: 3.5 }),
    label && at(words(label, size * 0.5, { colour: '#FFE9A8' }), 0, r * 1.1),
  );
}

/** A low village house with a tiled roof, a wooden door and a lucky sign. */
export function cottage({
  width: w = 300,
  height: h = 210,
  colour = '#FFF3E0',
  roof = '#8A6E8E',
  time,
}: HouseOptions = {}): Drawing {
  // The square is turned by 45 degrees and the character by -45 inside it, so the character ends
  // up upright on a diamond.
  const lucky = at(
    stack(cel(roundRect(-21, -21, 42, 42, 4), C.red, { line: 3.5 }), words('福', 26, { colour: '#FFE08A', turn: -45 })),
    w * 0.02,
    -104,
    { turn: 45 },
  );
  // The door keeps its size whatever the house measures. The windows move with the width, so below
  // about 220 they run into it.
  const door = stack(
    cel(roundRect(-44, -146, 92, 146, 5), '#B5713F'),
    line('M2,-142V-4', INK, 4),
    knob(-8, -64),
    knob(12, -64),
  );
  const stones = [-0.44, -0.3, 0.26, 0.42].map((x, i) => roundRect(w * x, -24 - (i % 2) * 12, 34, 14, 5)).join('');
  return stack(
    cel(path`M${-w / 2 + 12},${-h}h${w - 24}v${h}h${-w + 24}z`, colour, {
      shift: [-10, -5],
      inside: fill(stones, shade(colour, 0.14)),
    }),
    door,
    lucky,
    glass(-w * 0.4, -132, w * 0.2, 62, time),
    glass(w * 0.22, -132, w * 0.2, 62, time),
    line(
      path`M${-w * 0.3},-132v62M${w * 0.32},-132v62M${-w * 0.4},-101h${w * 0.2}M${w * 0.22},-101h${w * 0.2}`,
      WOOD.dark,
      5,
    ),
    at(tiledRoof(w + 30, 76, roof), 0, -h + 10),
  );
}

/** A street lamp, 360 high. */
export function streetLamp({ on = false }: { on?: boolean } = {}): Drawing {
  // The pole bends to the right at the top, so the lamp head hangs around x 56 while the origin
  // stays at the foot.
  const pole = 'M0,-8V-318q0,-26 28,-26h22';
  return stack(
    groundShadow(56, 10),
    on && fill('M40,-318L-20,0h150L74,-318z', '#FFF3B0', { opacity: 0.3 }),
    rod(pole, '#7E86A8', 9),
    cel(roundRect(-17, -18, 34, 18, 6), '#7E86A8'),
    cel('M30,-342h52l10,24h-72z', '#7E86A8'),
    cel(ellipse(56, -314, 24, 9), on ? '#FFF3B0' : '#E8F3F8', { line: 3.5 }),
  );
}

/** A traffic light on its pole; `light` is what shines. */
export function trafficLight({ lit = 'red' }: { lit?: 'red' | 'yellow' | 'green' } = {}): Drawing {
  // The order of the keys is the order from top to bottom, with centres at -258, -220 and -182.
  // The two lamps that are not lit are still drawn, only much darker.
  const lamps = { red: C.red, yellow: C.yellow, green: C.green };
  return stack(
    groundShadow(50, 10),
    rod('M0,-6V-180', '#7E86A8', 9),
    cel(roundRect(-26, -282, 52, 124, 16), '#5B5470'),
    Object.entries(lamps).map(([name, colour], i) =>
      cel(ellipse(0, -258 + i * 38, 14), name === lit ? colour : shade(colour, 0.62), { line: 3 }),
    ),
  );
}

/** A picket fence over a width, 70 high. */
export function fence({ width = 300, colour = '#FFF6E6' }: { width?: number; colour?: string } = {}): Drawing {
  // One picket for about 38 of width, then spread evenly: 300 gives 8, at a distance of 37.5, the
  // first at -131.25. A width under 19 leaves only the rails.
  const count = Math.round(width / 38);
  const rail = (y: number) => cel(roundRect(-width / 2, y, width, 12, 5), shade(colour, 0.14), { line: 3.5 });
  return stack(
    rail(-54),
    rail(-26),
    Array.from({ length: count }, (_, i) =>
      at(cel('M-11,0V-62L0,-76L11,-62V0z', colour, { line: 4 }), ((i + 0.5) / count - 0.5) * width, 0),
    ),
  );
}

/** A draw well with its little roof. */
export function well(): Drawing {
  const stones = ['M-50,-52h40M4,-52h44M-34,-28h40M20,-28h26'].join('');
  // Posts and rope come before the wall and its rim, which hide their lower ends; the roof comes
  // last and covers the tops of the posts.
  return stack(
    groundShadow(150, 22),
    cel('M-52,-70h12v-110h-12zM40,-70h12v-110h-12z', WOOD.rail),
    line('M0,-150V-74', INK, 5),
    cel(roundRect(-62, -82, 124, 82, 12), '#A9AFC8', { inside: line(stones, shade('#A9AFC8', 0.3), 5) }),
    cel(ellipse(0, -80, 62, 14), '#C9CDE0'),
    fill(ellipse(0, -79, 46, 8), '#4A4468'),
    cel(roundRect(-60, -158, 120, 14, 7), WOOD.rail, { line: 4 }),
    at(tiledRoof(140, 40, '#D9604C'), 0, -176),
  );
}

/** Clothes drying on a line between two points, hanging through. */
export function washingLine(width: number, colours: string[] = [C.red, '#7CC7E8', C.yellow, '#F7F1FF']): Drawing {
  // The extra 0.4 leaves 0.7 of a step between each end and the middle of the nearest garment.
  // Four pieces on a width of 220 get a step of 50 and hang at -75, -25, 25 and 75.
  const step = width / (colours.length + 0.4);
  // Both outlines start at their upper edge with x 0 in the middle, where the pegs at -10 and 10
  // hold them.
  const shirt = 'M-16,0h32l20,16l-11,15l-9,-6v46h-32v-46l-9,6l-11,-15z';
  const trousers = 'M-20,0h40l5,74h-20l-5,-44l-5,44h-20z';
  return stack(
    line(path`M${-width / 2},-10Q0,14 ${width / 2},-10`, INK, 5),
    colours.map((colour, i) => {
      const x = -width / 2 + step * (i + 0.7);
      const peg = cel(roundRect(-3, -10, 7, 15, 2), WOOD.floor, { line: 2.5 });
      return at(stack(cel(i % 2 ? trousers : shirt, colour), at(peg, -10, 0), at(peg, 10, 0)), x, 0);
    }),
  );
}

/** A sign on a post. */
export function signpost(text: string, colour: string = C.blue): Drawing {
  // The board is drawn after the post and hides its top; -183 is the middle of the board's height.
  return stack(
    groundShadow(44, 9),
    rod('M0,-6V-150', STEEL, 7),
    cel(roundRect(-48, -222, 96, 78, 12), colour, { inside: glint(-48, -222, 96, 78) }),
    at(words(text, 30, { colour: '#FFFFFF', width: 78 }), 0, -183),
  );
}
