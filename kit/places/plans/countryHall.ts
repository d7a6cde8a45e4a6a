/** The main room of an old country house: for ancestors, for guests, for the long dinner and for warm feet. */

import { at, type Drawing, INK, line, onFeet, path, prop, rod, shade, stack, WOOD } from '../../draw/index.ts';
import { vase } from '../../props/household.ts';
import { note } from '../../props/paper.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, type Look, on, onFloor, onTop, type Plan } from './plan.ts';

/** Beams under the ceiling, a post at each end. */
function beams({ up }: Frame): Drawing {
  // The beam hangs 14 below the upper edge of the frame, but no higher than 640 allows: `up` 500
  // gives -486, while 640 and 800 both give -626. In a very tall frame the ceiling beam therefore
  // stays at room height.
  const top = -Math.min(up, 640) + 14;
  const wood: string = WOOD.dark;
  // Nine short beam ends, 110 apart from x 60 to x 940, which keeps them between the posts at 34
  // and 966. They are joined into one path so that a single rod draws them all.
  const tips = Array.from({ length: 9 }, (_, i) => path`M${60 + i * 110},${top}v22`).join('');
  // The long beam comes last and covers the upper ends of posts and beam ends, which all start at
  // the same `top`. It runs from -10 to 1010 so that its own ends fall outside the picture. The
  // posts stop at -4, just short of the floor line.
  return stack(
    rod(path`M34,${top}V-4M966,${top}V-4`, wood, 32),
    rod(tips, shade(wood, 0.24), 28),
    rod(path`M-10,${top}H1010`, wood, 30),
  );
}

/** Plaster, bricks underfoot, and beams that every swallow knows. */
function shell({ frame, wall: colour, pattern, floor: bricks }: Look): Drawing[] {
  // The order is from back to front: the dark line at y 0 covers the seam between wall and bricks,
  // and the beams go over the wall. All four rooms below use this list as their `back`, so a
  // change here shows in each of them.
  return [
    wall(frame, colour, pattern),
    floor(frame, bricks, 'tile', false),
    line(path`M0,0H${WIDTH}`, INK, 5),
    beams(frame),
  ];
}

/**
 * Shared by the four rooms and spread first in each, so a room can still override a value after
 * it. `as const` keeps the type of `view` at the literal 'hills', where a plain property would
 * widen to string. The accent colours the lantern in the door room and the stools, lamp and cloth
 * at dinner; the other two rooms do not read it.
 */
const BRICKS = { view: 'hills' as const, wall: '#F3E7D2', floor: '#C98F78', accent: '#E2503F' };

/** The wall of honour: long table, clock and vase, a square table between two armchairs. `signs` are the couplet. */
const honour: Plan = {
  ...BRICKS,
  // Takes the whole look because `shell` needs it too. The couplet falls back line by line: with
  // one sign given, the second line keeps its default, and an empty string counts as given because
  // ?? replaces only null and undefined. Things on furniture carry their own heights, so they must
  // move with it: the teapot at -76 is 142 above the foot of the square table at 66, the cat at
  // -18 is 94 above that of its chair at 76. The light hangs 90 below the lamp's own point.
  draw: (look) => ({
    back: shell(look),
    fixed: {
      windowLeft: at(F.window({ width: 116, height: 136 }), 168, -290),
      windowRight: at(F.window({ width: 116, height: 136 }), 832, -290),
      scroll: at(
        F.wallScroll(prop('peacock', 110), [look.signs[0] ?? '饭要趁热', look.signs[1] ?? '话要慢说']),
        500,
        -428,
      ),
    },
    furniture: {
      altar: at(F.altarTable({ width: 540 }), 500, 16),
      clock: onTop('mantelpiece-clock', 84, 306, -162),
      vase: at(onFeet(vase(104)), 694, -160),
      table: at(F.squareTable(), 500, 66),
      chairLeft: at(F.elderChair(), 318, 76),
      chairRight: at(F.elderChair(), 682, 76),
      lamp: at(F.pendant({ on: lampsBurn(), colour: '#E9E2EE', cord: 40 }), 832, -470),
    },
    things: {
      nest: onTop('nest-with-eggs', 62, 240, -462),
      radio: onTop('radio', 62, 388, -160),
      photo: at(F.picture('old-man', { width: 74, height: 84, frame: '#5B5470', paper: '#F3EBDD' }), 612, -206),
      tea: onTop('fluent:teapot', 54, 468, -76),
      cup: onTop('teacup-without-handle', 36, 540, -76),
      cat: onTop('cat', 82, 682, -18),
      hen: onTop('chicken', 74, 318, -18),
      corn: at(F.hooks([on('ear-of-corn', 50), on('hot-pepper', 46), on('garlic', 44)], 160), 60, -180),
      calendar: at(note(['宜睡', '忌起'], { width: 74, height: 86 }), 930, -190),
      stoolLow: at(F.stool({ colour: WOOD.table, width: 66 }), 176, 168),
      pipe: onTop('peanuts', 42, 176, 54),
      dog: onFloor('dog', 96, 858, 158, { flip: true }),
      basket: onFloor('basket', 84, 70, 154),
      egg: onTop('egg', 32, 66, 86),
      pumpkin: onFloor('jack-o-lantern', 70, 930, 230),
      broom: onFloor('broom', 150, 912, 70, { turn: -8 }),
      duck: onFloor('duck', 66, 420, 148),
      chick: onFloor('baby-chick', 42, 480, 156),
      chickSmall: onFloor('baby-chick', 40, 530, 164),
      umbrella: onFloor('closed-umbrella', 96, 246, 70, { turn: -8 }),
      slippers: onFloor('thong-sandal', 50, 636, 140),
      hat: onFloor('womans-hat', 66, 300, 226),
      bucket: onFloor('bucket', 70, 96, 244),
      frog: onTop('frog', 42, 96, 174),
      fan: onFloor('folding-hand-fan', 52, 740, 216),
      cricket: onFloor('cricket', 40, 610, 236),
    },
    lights: [at(glow(190), 832, -380)],
  }),
};

/** The double door in the middle: 'doors' open, ajar or shut, and whoever comes over the high sill. */
const door: Plan = {
  ...BRICKS,
  // The state of 'doors' is handed on as it comes, without a default and without being cut down to
  // open or shut, so that 'ajar' reaches F.houseDoors as a state of its own.
  draw: (look) => {
    // The view through the doors, drawn around its own origin and not in room coordinates: the
    // hill runs from -150 to 150. It is passed to F.houseDoors as `outside` and gets its place
    // with the doors at 500, so moving them takes the yard along. The tree follows the hill in
    // order to stand before it.
    const yard = stack(
      at(
        hill(
          [
            [-150, -60],
            [0, -120],
            [150, -50],
          ],
          10,
          '#9ADB7A',
        ),
        0,
        0,
      ),
      at(tree({ size: 0.7 }), 44, -24),
    );
    // The lantern at 320, -470 has its light 40 lower in `lights`; shift both or the glow stays
    // behind. The same bond holds for what rests on something: the cat at -26 on the chest at 76,
    // the hen at 0 on the bench at 66, the cup at 122 on the stool at 236.
    return {
      back: shell(look),
      fixed: {
        windowLeft: at(F.window({ width: 130, height: 146 }), 176, -280),
        windowRight: at(F.window({ width: 130, height: 146 }), 824, -280),
        doors: at(F.houseDoors({ leaf: look.leaf('doors'), colour: '#A8483C', outside: yard }), 500, 4),
      },
      furniture: {
        bench: at(F.bench({ width: 200, colour: WOOD.dark }), 176, 66),
        jar: at(onFeet(vase(130, '#8A6A4A')), 730, 50),
        chest: onFloor('treasure-chest', 130, 872, 76),
        lantern: at(lantern({ size: 62, colour: look.accent, label: '安' }), 320, -470),
      },
      things: {
        nest: onTop('nest-with-eggs', 62, 640, -462),
        cape: at(F.hooks([on('womans-hat', 64), on('umbrella', 56)], 150), 340, -236),
        boots: onFloor('womans-boot', 64, 336, 46),
        pickaxe: onFloor('pick', 100, 960, 52),
        cat: onTop('cat', 80, 872, -26),
        hen: onTop('chicken', 72, 140, 0),
        eggs: onFloor('egg', 34, 220, 92),
        dog: onFloor('dog', 94, 672, 134, { flip: true }),
        goose: onFloor('goose', 96, 330, 156),
        cabbage: onFloor('leafy-green', 62, 70, 140),
        carrots: onFloor('carrot', 52, 132, 168),
        sack: onFloor('money-bag', 78, 936, 164),
        sheaf: onFloor('sheaf-of-rice', 84, 44, 78),
        drum: onFloor('drum', 78, 820, 176),
        stool: at(F.stool({ colour: WOOD.table, width: 66 }), 226, 236),
        tea: onTop('teacup-without-handle', 40, 226, 122),
        letter: onFloor('envelope', 46, 500, 76, { turn: 6 }),
        snail: onFloor('snail', 44, 580, 100),
        kite: onFloor('kite', 74, 414, 232, { turn: 16 }),
        melon: onFloor('watermelon', 60, 560, 226),
        mouse: onFloor('mouse', 46, 720, 232),
        cricket: onFloor('cricket', 40, 640, 240),
      },
      lights: [at(glow(140, '#FF9B5C'), 320, -430)],
    };
  },
};

/** A round table that takes the whole room, `count` stools around it, `goods` are the dishes. Guests stand or sit behind 'table'. */
const dinner: Plan = {
  ...BRICKS,
  // Stools come in two groups with the table between them, since they must be partly hidden behind
  // it and partly stand before it. The steps below first fix the seats, then draw a stool for a
  // seat, then sort the stools by side.
  draw: (look) => {
    // The default of 10 applies only when `count` is left out. The same number goes to the seats
    // and to the round table, so that stools and table agree; do not change it for one alone.
    const { count = 10, goods } = look;
    // 560 is also the width of the table below. Change both together, or the ring of stools no
    // longer fits the table.
    const seats = F.seatsAround(count, 560);
    // Seat offsets are counted from 500, 168, which is 18 above the foot of the table at 186. The
    // fallback to 0 is for an index without a seat and would put the stool at that centre; `named`
    // passes only indexes that exist.
    const stool = (i: number) =>
      at(F.stool({ colour: look.accent, width: 74 }), 500 + (seats[i]?.x ?? 0), 168 + (seats[i]?.y ?? 0));
    // Picks the stools on one side but numbers them by their place in the whole ring. If seats 1
    // and 2 are in front and seat 3 is behind, `named(true)` gives only stool3. Filtering first
    // and numbering afterwards would use stool1 on both sides, and the second spread would
    // overwrite the first.
    const named = (behind: boolean) =>
      Object.fromEntries(seats.flatMap((seat, i) => (seat.behind === behind ? [[`stool${i + 1}`, stool(i)]] : [])));
    // The keys keep the order in which they are written: stools behind, table, stools in front.
    // Moving a spread changes what covers what. An empty `goods` goes to the table as undefined,
    // the same as no dishes named, and not as an empty list. The cupboard is 130 high with its
    // foot at 26, so its top is at -104; wine and cat stand there at -108.
    return {
      back: shell(look),
      fixed: {
        windowLeft: at(F.window({ width: 130, height: 146 }), 190, -290),
        windowRight: at(F.window({ width: 130, height: 146 }), 810, -290),
      },
      furniture: {
        lamp: at(F.pendant({ on: lampsBurn(), colour: look.accent, cord: 40 }), 500, -456),
        ...named(true),
        table: at(
          F.roundTable({ width: 560, cloth: look.accent, count, dishes: goods.length ? goods : undefined }),
          500,
          186,
        ),
        ...named(false),
      },
      things: {
        reunion: at(F.picture('cat-face', { width: 130, height: 104, frame: '#A8483C', paper: '#FFE9C9' }), 500, -214),
        nest: onTop('nest-with-eggs', 62, 700, -462),
        cupboard: at(F.cabinet({ width: 150, height: 130, rows: 1, columns: 2, colour: '#8E4F36' }), 118, 26),
        wine: onTop('sake', 62, 84, -108),
        dog: onFloor('dog', 92, 112, 160),
        bone: onFloor('bone', 48, 176, 184, { turn: 14 }),
        cat: onTop('cat', 78, 150, -108),
        thermos: onFloor('amphora', 76, 892, 40),
        drum: onFloor('drum', 70, 936, 96),
        crackers: onFloor('firecracker', 64, 902, 196),
        gift: onFloor('wrapped-gift', 76, 60, 238),
        envelope: onFloor('red-envelope', 44, 830, 246, { turn: 10 }),
        duck: onFloor('duck', 58, 940, 246),
        mouse: onFloor('mouse', 44, 230, 246),
      },
      lights: [at(glow(300), 500, -340)],
    };
  },
};

/** The warm end of the house: a heated bed of bricks with quilts, a stove with two pans. */
const warm: Plan = {
  ...BRICKS,
  // Heights build on each other here. The bed has its foot at 62 and is sat on at -46, where the
  // cat lies and the low table stands; that table is 50 high, so its top is at -96 and seeds and
  // teapot are at -94. Raise the bed and all four must follow. The log at 66 likewise rests on the
  // carton, whose top is 130 less 60. The second light, in orange, belongs to the stove at 790.
  draw: (look) => ({
    back: shell(look),
    fixed: { window: at(F.window({ width: 230, height: 150, curtain: '#4FA88A' }), 330, -300) },
    furniture: {
      stove: at(F.countryStove(), 790, 46),
      bed: at(F.brickBed({ width: 500 }), 322, 62),
      table: at(F.table({ width: 150, height: 50, colour: '#8E4F36' }), 366, -46),
      lamp: at(F.pendant({ on: lampsBurn(), colour: '#E9E2EE', cord: 40 }), 560, -470),
      stool: at(F.stool({ colour: WOOD.table, width: 66 }), 640, 120),
    },
    things: {
      seeds: onTop('peanuts', 42, 330, -94),
      tea: onTop('fluent:teapot', 50, 396, -94),
      cat: onTop('cat', 84, 500, -46),
      gran: at(F.picture('baby', { width: 80, height: 84, frame: '#A8483C' }), 560, -262),
      hooks: at(F.hooks([on('garlic', 46), on('hot-pepper', 46), on('ear-of-corn', 50)], 160), 700, -300),
      potato: onTop('roasted-sweet-potato', 48, 640, 6),
      needle: onFloor('thread', 44, 200, 100),
      shoes: onFloor('mans-shoe', 52, 420, 100),
      slippers: onFloor('thong-sandal', 50, 490, 108),
      wood: at(F.carton({ width: 110, height: 60, colour: '#B98F6A' }), 930, 130),
      log: onTop('wood', 70, 930, 66),
      hen: onFloor('chicken', 80, 300, 172),
      chick: onFloor('baby-chick', 42, 374, 186),
      dog: onFloor('dog', 90, 800, 166, { flip: true }),
      basin: onFloor('bucket', 72, 80, 146),
      pig: onFloor('pig', 110, 108, 240),
      broom: onFloor('broom', 140, 596, 88, { turn: 8 }),
      axe: onFloor('axe', 76, 900, 226, { turn: 14 }),
      pumpkin: onFloor('jack-o-lantern', 68, 720, 236),
      cabbage: onFloor('leafy-green', 60, 640, 232),
      mouse: onFloor('mouse', 46, 520, 206),
      cheese: onFloor('cheese-wedge', 40, 460, 240),
      bottle: onFloor('sake', 52, 250, 240),
      web: hung('spider-web', 84, 916, -414, { line: 0 }),
    },
    lights: [at(glow(200), 560, -380), at(glow(130, '#FF9B5C'), 790, 10)],
  }),
};

/**
 * The rooms have short names inside the file, and the quoted keys put the name of the hall before
 * them. The keys are what an importer sees, so renaming a constant changes nothing outside, while
 * renaming a key does.
 */
export default {
  'countryHall.honour': honour,
  'countryHall.door': door,
  'countryHall.dinner': dinner,
  'countryHall.warm': warm,
};
