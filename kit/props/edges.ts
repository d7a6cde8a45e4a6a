/** People who are partly hidden: over an edge, at a window, in bed, with their faces in a board. */
import {
  at,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  small,
  stack,
  topsOf,
  WOOD,
  withTops,
  words,
} from '../draw/index.ts';
import { type PersonOptions, skinOf } from '../people/options.ts';
import { outfitOf } from '../people/outfit.ts';
import { headOf } from '../people/person.ts';
import { bust } from '../people/portrait.ts';
import { frontWindow, sill } from '../places/furniture/roofs.ts';
import { window } from '../places/furniture/wall.ts';

/** Four fingers over an edge; origin in the middle of the edge. */
export function grip(look: PersonOptions = {}, size = 1): Drawing {
  const skin = skinOf(look);
  const finger = (i: number) =>
    cel(roundRect(-27 + i * 13.5, -9 - (i % 3 ? 3 : 0), 14, 30, 7), skin, { line: 4, shift: [-2, -3] });
  return at(stack([0, 1, 2, 3].map(finger)), 0, 0, { scale: size });
}

export interface OverEdgeOptions {
  /** How much of them is seen: 1 down to the shoulders, 0.5 only the eyes. */
  up?: number;
  /** Size of the people. */
  scale?: number;
  /** Their hands are not on the edge. */
  free?: boolean;
}

/**
 * People behind anything that one cannot see through, their fingers on its upper edge: `overEdge(counter(), [LOOKS.boss, LOOKS.thief], { up: 0.5 })`.
 * Its origin stays that of the thing.
 */
export function overEdge(thing: Drawing, who: readonly PersonOptions[], options: OverEdgeOptions = {}): Drawing {
  const { up = 1, scale = 0.8, free } = options;
  const [[x, y, width] = [thing.x, thing.y, thing.width]] = topsOf(thing);
  const step = width / Math.max(1, who.length);
  const places = who.map((look, i) => ({ look, x: x + step * (i + 0.5) }));
  const reach = Math.min(step * 0.42, 84 * scale);
  return stack(
    places.map(({ look, x: middle }) => at(small(bust(look, 74), scale), middle, y + (52 + (1 - up) * 124) * scale)),
    thing,
    !free &&
      places.map(({ look, x: middle }) =>
        [-1, 1].map((side) => at(grip(look, Math.max(scale, 0.7)), middle + side * reach, y)),
      ),
  );
}

export interface AtWindowOptions {
  /** 'outside': we stand before the house; 'inside': somebody looks in to us. */
  from?: 'outside' | 'inside';
  width?: number;
  height?: number;
  colour?: string;
  curtain?: string;
  /** Things beside them on the sill, each on its own foot. */
  sill?: readonly Drawing[];
  /** For a living person between two pictures, seen from outside: the open window, and the sill with their hands. */
  part?: 'all' | 'back' | 'front';
}

/** Somebody who leans out of a window, or looks in from outside: `atWindow(LOOKS.landlady, { curtain: C.pink })`. Origin in the middle of the sill. */
export function atWindow(look: PersonOptions = {}, options: AtWindowOptions = {}): Drawing {
  const {
    from = 'outside',
    width: w = 190,
    height: h = 190,
    colour = '#4F8F9A',
    curtain,
    sill: things = [],
    part = 'all',
  } = options;
  const scale = Math.min(w / 200, h / 190, 1);
  const hands = [-1, 1].map((side) =>
    at(grip(look, Math.max(scale, 0.7)), side * 62 * scale, from === 'inside' ? 0 : 2),
  );
  const goods = things.map((thing, i) => {
    const x = (i % 2 ? 1 : -1) * (w / 2 - thing.width / 2 + 6);
    return at(thing, x - thing.x - thing.width / 2, 6 - thing.y - thing.height);
  });
  if (from === 'inside') {
    const outside = at(small(bust({ ...look }, 70), scale), 0, 26);
    const pane = window({ width: w, height: h, outside, grid: false, ...(curtain && { curtain }) });
    return withTops([[-w / 2, 4, w]], at(pane, 0, -h / 2 - 8), hands, goods);
  }
  const house = frontWindow({ width: w, height: h, colour, leaf: 'open', ...(curtain && { curtain }) });
  if (part === 'back') return house;
  const front = [sill({ width: w + 40 }), hands, goods];
  if (part === 'front') return withTops([[-w / 2, 4, w]], front);
  const who = clipTo(at(small(bust(look, 74), scale), 0, 30), path`M${-w},${-h * 2}H${w}V4H${-w}z`);
  return withTops([[-w / 2, 4, w]], house, who, front);
}

export interface InBedOptions {
  colour?: string;
  /** A hospital's white steel, or wood. */
  frame?: 'steel' | 'wood';
  /** On the foot board: a number, a name. */
  sign?: string;
  /** For a living person between two pictures: what is behind them, and what lies before them. */
  part?: 'all' | 'back' | 'front';
}

/** How high above the floor somebody sits in it, at 0.8 of their size: `actor('boy', …)` between the parts goes 40 below the bed's foot. */
const LAP = 128;

/**
 * Somebody who sits up in bed and looks at us, seen over the foot board: `inBed({ mood: 'sick', holds: [undefined, prop('thermometer', 50)] }, { sign: '3床' })`.
 * 230 wide, 300 high; several make a ward. Origin at its foot.
 */
export function inBed(look: PersonOptions | undefined, options: InBedOptions = {}): Drawing {
  const { colour = '#7CC7E8', frame = 'steel', sign = '', part = 'all' } = options;
  const wood = frame === 'wood' ? WOOD.rail : '#EEF2F8';
  const post = (x: number, height: number) => cel(roundRect(x - 9, -height, 18, height, 8), wood);
  const back = stack(
    groundShadow(250, 24),
    post(-106, 268),
    post(106, 268),
    cel(roundRect(-106, -262, 212, 120, 20), wood, { shade: shade(wood, 0.2) }),
    cel('M-84,-236Q0,-256 84,-236Q98,-190 88,-130H-88Q-98,-190 -84,-236z', '#FFFDF8', { shade: '#D9D3EC' }),
  );
  const quilt = 'M-92,-136Q-50,-152 0,-146T92,-136L112,-30H-112z';
  const front = stack(
    cel(quilt, colour, {
      inside: stack(
        fill('M-100,-150H100L104,-112Q0,-128 -104,-112z', light(colour, 0.62)),
        line('M-44,-110Q-52,-70 -50,-30M44,-110Q52,-70 50,-30', shade(colour, 0.24), 4),
        fill([-78, -16, 20, 80].map((x, i) => ellipse(x, -84 + (i % 2) * 26, 7)).join(''), '#FFFFFF', { opacity: 0.4 }),
      ),
    }),
    cel(ellipse(-36, -72, 27, 22), light(colour, 0.12), { line: 4 }),
    cel(ellipse(36, -72, 27, 22), light(colour, 0.12), { line: 4 }),
    post(-114, 86),
    post(114, 86),
    cel(roundRect(-114, -70, 228, 50, 10), wood, { shade: shade(wood, 0.2) }),
    sign && at(words(sign, 30, { width: 190 }), 0, -45),
  );
  if (part !== 'all') return part === 'back' ? back : front;
  const who = look && at(small(bust(look), 0.8), 0, -LAP);
  return withTops([[-84, -138, 168]], back, who, front);
}

/** Somebody on the pillow of a bed seen from the side: `hospitalBed({ sleeper: asleep(LOOKS.boss) })`; also for `bed`. */
export const asleep = (look: PersonOptions): Drawing =>
  stack(
    cel('M22,-24Q64,-30 104,4L132,62Q92,84 52,56L10,16z', outfitOf(look).top, { shift: [-4, -7] }),
    at(small(centred(headOf({ mood: 'sleep', ...look })), 0.56), 0, -18, { turn: -58 }),
  );

/** A painted board with holes, in which faces are: `faceBoard(prop('ox', 300), [LOOKS.boss], [[0, -180]])`; the holes count from its origin. */
export function faceBoard(
  board: Drawing,
  who: readonly (PersonOptions | undefined)[],
  holes: readonly (readonly [x: number, y: number])[],
  size = 0.8,
): Drawing {
  return stack(
    board,
    holes.map(([x, y], i) => {
      const hole = ellipse(0, 0, 58, 56);
      const look = who[i];
      const head = look && headOf({ ...look, wears: [] });
      const face = head && at(head, -head.x - head.width / 2, -head.y - head.height / 2 - 4);
      return at(stack(fill(hole, '#3D2436'), face && clipTo(face, hole), line(hole, INK, 7)), x, y, { scale: size });
    }),
  );
}

/** Things on each other, each a little askew: a heap that has become a tower. `tower([prop('package', 120), stool(), cat()])`. Origin at its foot. */
export function tower(things: readonly Drawing[], { lean = 6 } = {}): Drawing {
  const placed: Drawing[] = [];
  let [x, y] = [0, 0];
  for (const [i, thing] of things.entries()) {
    const askew = at(thing, 0, 0, { turn: i ? (((i * 7) % 5) - 2) * lean * 0.3 : 0 });
    const one = at(askew, x - askew.x - askew.width / 2, y - askew.y - askew.height + (i ? 5 : 0));
    placed.push(one);
    const [[left, top, width] = [one.x, one.y, one.width]] = topsOf(one);
    [x, y] = [left + width / 2 + (((i * 5) % 3) - 1) * lean, top];
  }
  return withTops([[x - 30, y, 60]], groundShadow((things[0]?.width ?? 80) * 1.05, 18), placed);
}
