/** 柿子巷 at ground level: the door of No. 9, the old tree with its chess table, the notice board. */
import { at, C, cel, type Drawing, ellipse, fill, line, path, stack } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { lantern, streetLamp, tiledRoof, washingLine } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, WIDTH, wall } from '../surfaces.ts';
import { glow, lamplight, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

export const LANE = { wall: '#EBCDB6', floor: '#BDB3CE', accent: '#3F8F86' };

/** An old brick wall under tiles, the town behind it, wet stones before it; `high` above the ground. */
export function laneWall(frame: Frame, colour: string, stones: string, high = 400): Drawing[] {
  return [
    sky(frame),
    at(skyline(WIDTH, skyNow().town, 2, 1.3), 0, -high + 20),
    at(tree({ size: 1.1, colour: '#6CC95A' }), 120, -high + 90),
    at(tree({ size: 0.9, colour: '#4FB88A' }), 890, -high + 70),
    wall({ up: high, down: 0 }, colour, 'brick'),
    fill(path`M0,-46h${WIDTH}v46h${-WIDTH}z`, '#BBA6BC'),
    line(path`M0,-46h${WIDTH}M90,-46v46M250,-46v46M420,-46v46M580,-46v46M760,-46v46M910,-46v46`, '#9884A4', 4),
    at(tiledRoof(1090, 50, '#6E7FA8'), 500, -high),
    flagstones(frame, stones),
    sunshine({ up: high - 4, down: frame.down }),
  ];
}

/** Wet cement, and who could not wait. */
function freshCement(): Drawing {
  const paw = (x: number, y: number) =>
    ellipse(x, y, 8, 5) + ellipse(x - 9, y - 7, 3, 2.4) + ellipse(x, y - 10, 3, 2.4) + ellipse(x + 9, y - 7, 3, 2.4);
  return stack(
    cel('M-96,6Q-100,-22 -40,-24Q30,-34 84,-20Q112,4 70,20Q-20,32 -96,6z', '#DAD6E4', { line: 4, shift: [0, -4] }),
    fill(paw(-58, 4) + paw(-22, -6) + paw(16, 6) + paw(52, -4), '#9A93B0'),
  );
}

/** The steps and front door of No. 9 (opens: 'door'), with letter boxes, two barred windows and fresh cement. */
const door: Plan = {
  ...LANE,
  outdoors: 'ground',
  draw: ({ frame, wall: colour, floor: stones, accent, signs, leaf }) => ({
    back: laneWall(frame, colour, stones),
    furniture: {
      branch: at(F.persimmonBranch(), 1000, -400),
      windowLeft: at(F.barredWindow({ colour: accent }), 150, -196),
      windowRight: at(F.barredWindow({ width: 110, colour: accent }), 880, -196),
      letterBoxes: at(F.letterBoxes(), 722, -170),
      lamp: at(lantern({ size: 56 }), 336, -330),
      door: at(F.laneDoor({ colour: accent, number: signs[0] ?? '9号', leaf: leaf('door') }), 500, 22),
      cement: at(freshCement(), 300, 120),
      bicycle: strewn({ b: ['bicycle', 176, 812, 84] }).b as Drawing,
    },
    things: strewn({
      geranium: ['hibiscus', 52, 116, -196],
      cactus: ['cactus', 48, 176, -196],
      catSill: ['cat', 66, 880, -196],
      catRoof: ['black-cat', 70, 250, -452],
      pigeon: ['dove', 48, 640, -452],
      swallow: ['bird', 42, 420, -378],
      cabbage: ['leafy-green', 58, 60, 44],
      cabbage2: ['leafy-green', 54, 112, 52],
      umbrella: ['closed-umbrella', 96, 632, 46, 8],
      broom: ['broom', 140, 352, 40, -10],
      milk: ['glass-of-milk', 42, 408, 26],
      slippers: ['thong-sandal', 46, 590, 22],
      parcel: ['package', 66, 676, 78],
      ball: ['soccer-ball', 50, 196, 222],
      chair: ['chair', 100, 76, 176],
      radio: ['radio', 52, 76, 112],
      dog: ['dog', -80, 920, 206],
      bone: ['bone', 44, 846, 226, 20],
      frog: ['frog', 46, 560, 236],
      persimmon: ['tangerine', 40, 770, 190],
      snail: ['snail', 44, 430, 226],
      key: ['key', 42, 664, 216, 30],
      letter: ['envelope', 46, 704, 128, -12],
    }),
    lit: {
      lamp: at(glow(170, '#FFB35C'), 336, -290),
      windowLeft: lamplight('M85,-316h130v120H85z'),
      windowRight: lamplight('M825,-316h110v120H825z'),
    },
  }),
};

/** The old locust tree: its trunk, a table of stone for chess or dinner, stools, a bird cage. */
const underTree: Plan = {
  ...LANE,
  outdoors: 'ground',
  draw: ({ frame, wall: colour, floor: stones, accent }) => ({
    back: [...laneWall(frame, colour, stones, 360), at(F.barredWindow({ colour: accent }), 150, -170)],
    fixed: { canopy: at(F.canopy(WIDTH, '#6CB95A'), 0, -396) },
    furniture: {
      trunk: at(F.oldTrunk({ height: 480 }), 742, 44),
      table: at(F.stoneTable({ width: 240 }), 430, 168),
      stoolLeft: at(F.stoneStool(), 258, 176),
      stoolRight: at(F.stoneStool(), 604, 176),
      stoolBack: at(F.stoneStool(), 430, 74),
      bench: at(F.bench({ width: 200 }), 130, 74),
    },
    things: {
      line: at(washingLine(230, [accent, '#FFF6E3', C.pink]), 380, -250),
      cage: at(stack(line('M0,-70v40', '#3D2436', 5), cage()), 560, -250),
      swing: at(note(['树', '不出租'], { width: 62, height: 70, turn: -6 }), 742, -170),
      ...strewn({
        chess: ['chess-pawn', 42, 408, 66],
        tea: ['fluent:teapot', 54, 480, 66],
        cup: ['teacup-without-handle', 34, 352, 68],
        owl: ['owl', 58, 660, -330],
        squirrel: ['chipmunk', 54, 866, -300],
        fan: ['folding-hand-fan', 50, 604, 118],
        cat: ['cat', 76, 110, 18],
        newspaper: ['rolled-up-newspaper', 46, 176, 18],
        kite: ['kite', 74, 290, -346, 20],
        tricycle: ['bicycle', 150, 914, 120],
        leaves: ['fallen-leaf', 44, 664, 122],
        acorn: ['chestnut', 38, 822, 176],
        hen: ['rooster', -78, 60, 206],
        chick: ['baby-chick', 40, 130, 222],
        grandBroom: ['broom', 140, 846, 84, 12],
        kettle: ['bucket', 64, 930, 222],
        ants: ['ant', 38, 560, 236],
        skate: ['skateboard', 78, 300, 232],
        melon: ['watermelon', 58, 716, 218],
        shoe: ['mans-shoe', 48, 214, 236],
      }),
    },
    lights: [lamplight('M85,-290h130v120H85z'), at(glow(190, '#FFC470'), 150, -220)],
  }),
};

/** A bird cage with its bird; origin in its middle. */
function cage(): Drawing {
  const rods = [-24, -12, 0, 12, 24].map((x) => path`M${x},${-30 + Math.abs(x) * 0.5}V34`).join('');
  return stack(
    cel('M-34,36V-4Q-34,-36 0,-36Q34,-36 34,-4V36z', '#FFF3D0', { inside: fill(ellipse(2, 14, 13, 15), C.yellow) }),
    line(rods, '#A8673A', 3.5),
    cel('M-40,34h80v11h-80z', '#A8673A', { line: 3.5 }),
  );
}

/** A long wall with the notice board in its middle; `goods` hang on it in place of the usual notes. */
const board: Plan = {
  ...LANE,
  outdoors: 'ground',
  draw: ({ frame, wall: colour, floor: stones, signs, goods }) => ({
    back: laneWall(frame, colour, stones),
    furniture: {
      branch: at(F.persimmonBranch(4), 1000, -400),
      board: at(F.noticeBoard({ title: signs[0] ?? '邻居请看', notes: goods }), 500, 30),
      lamp: at(streetLamp({ on: lampsBurn() }), 120, 74),
      bench: at(F.bench({ width: 220 }), 846, 70),
    },
    things: {
      lost: at(note(['寻猫', '猫寻人'], { width: 84, height: 90, turn: -4 }), 212, -200),
      paint: at(note(['此处', '不准写'], { width: 84, height: 84, colour: '#FFE9A8', turn: 5 }), 800, -230),
      ...strewn({
        catWall: ['cat', 74, 640, -452],
        pigeon: ['dove', 48, 300, -452],
        pigeon2: ['dove', -46, 352, -452],
        bucket: ['bucket', 62, 268, 66],
        brush: ['paintbrush', 70, 312, 70, 60],
        glue: ['honey-pot', 50, 692, 66],
        ladder: ['ladder', 170, 54, 66],
        books: ['books', 52, 800, 14],
        thermos: ['lotion-bottle', 50, 886, 14],
        dog: ['poodle', 78, 180, 190],
        scooter: ['kick-scooter', 100, 930, 196],
        tricycle: ['shopping-cart', 110, 66, 224],
        persimmon: ['tangerine', 42, 726, 150],
        persimmon2: ['tangerine', 38, 770, 222],
        sparrow: ['bird', 42, 560, 130],
        mouse: ['mouse', 46, 424, 116],
        cheese: ['cheese-wedge', 40, 352, 196],
        glove: ['gloves', 44, 616, 226, 10],
        cap: ['billed-cap', 52, 262, 232],
        ball: ['tennis', 40, 500, 236],
        glasses: ['glasses', 50, 844, 230],
      }),
    },
    lights: [at(glow(150), 176, -236)],
  }),
};

/** The corners of the lane: 'lane.door', 'lane.tree', 'lane.wall'. */
export const lane = { 'lane.door': door, 'lane.tree': underTree, 'lane.wall': board };
