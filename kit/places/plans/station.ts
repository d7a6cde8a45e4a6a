/** Platform, hall and arrivals; they serve trains, planes and a rocket. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  framed,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  words,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { GLASS, glow, lamplight } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { TOWN, townBehind } from './shared.ts';

/** The side of a train that stands at the platform; its doors open. Windows take passengers. */
function train(colour: string, open: boolean): Drawing {
  // The five centres leave the stretch from 310 to 530 free for the door at 420, whose opened
  // leaves reach from 346 to 494. Each pane runs 60 to either side of its centre and from y -216
  // to -124, so the first covers x 30 to 150. The platform's `lit.train` path repeats these
  // rectangles in numbers of its own: move a window and that path has to move too, or the
  // lamplight falls beside the glass.
  const windows = [90, 250, 590, 750, 910].map((x) =>
    cel(roundRect(x - 60, -216, 120, 92, 14), GLASS[lampsBurn() ? 'night' : 'day'], { line: 4 }),
  );
  // The doorway keeps its size, 108 by 206, and only what fills it changes. Open, it turns dark
  // and the leaves shrink to strips 24 wide that overlap the edge of the opening by 4, so no gap
  // shows beside them: for x = 420 the opening starts at 366 and the left strip runs from 346 to
  // 370. One of the two inner stacks is drawn, and the other entry is false.
  const door = (x: number) =>
    stack(
      cel(roundRect(x - 54, -236, 108, 206, 8), open ? '#5F4F86' : light(colour, 0.4), { line: 4 }),
      !open &&
        stack(
          line(path`M${x},-236V-30`, INK, 5),
          cel(roundRect(x - 40, -216, 30, 84, 6), '#BFEBFF', { line: 3 }),
          cel(roundRect(x + 10, -216, 30, 84, 6), '#BFEBFF', { line: 3 }),
        ),
      open &&
        stack(
          cel(roundRect(x - 74, -236, 24, 206, 6), light(colour, 0.4), { line: 4 }),
          cel(roundRect(x + 50, -236, 24, 206, 6), light(colour, 0.4), { line: 4 }),
        ),
    );
  // Later pieces cover earlier ones, so the underbody comes first, then the body over its upper
  // edge, then windows and door. The body runs from -30 to 1030, which puts its rounded ends
  // outside the frame, and the train seems to go on past both sides. In height the frame goes from
  // -284, just above the roof at -280, to -284 + 294 = 10, where the underbody ends.
  return framed(
    stack(
      fill('M0,-30h1000v40H0z', '#3A3560'),
      cel('M-30,-26V-256Q-30,-280 0,-280H1000Q1030,-280 1030,-256V-26z', '#F7F5FF', {
        inside: fill('M-30,-104h1060v34H-30z', colour),
      }),
      windows,
      door(420),
    ),
    0,
    -284,
    WIDTH,
    294,
  );
}

/** A platform with rails behind its edge; the piece 'train' stands there (leave it out for an empty track), its door opens. */
const platform: Plan = {
  ...TOWN,
  // The track bed ends at y 10, where the yellow strip begins, and the train needs no offset
  // because its underbody ends there too. The door opens unless `leaf('train')` answers 'shut', so
  // no answer means open. The light under `lit` shares the key 'train' with the piece under
  // `fixed`; rename both together. Small things are placed by hand against the furniture: the
  // owl's -470 is the top edge of the roof.
  draw: ({ frame, floor: stone, accent, signs, leaf }) => ({
    back: [
      ...townBehind(frame, -60),
      fill('M0,-60h1000v70H0z', '#8E86A8'),
      line('M0,-30H1000M0,-12H1000', '#D9DEEC', 7),
      floor(frame, stone, 'tile', false),
      fill('M0,10h1000v22H0z', '#FFD23F'),
      line('M0,34H1000', shade(stone, 0.3), 5),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
    ],
    fixed: { train: train(accent, leaf('train') !== 'shut') },
    furniture: {
      roof: framed(
        stack(
          cel('M-20,-470H1020V-426H-20z', '#5B6FA8', { shift: [0, -10] }),
          cel('M150,-430h22V90h-22zM828,-430h22V90h-22z', '#7E8EC0', { line: 4 }),
        ),
        0,
        -474,
        WIDTH,
        568,
      ),
      sign: at(
        stack(
          line('M-60,-50v30M60,-50v30', INK, 6),
          cel(roundRect(-120, -24, 240, 66, 10), '#FFFFFF', { inside: fill('M-130,26h260v30h-260z', accent) }),
          at(words(signs[0] ?? '柿子巷站', 38, { width: 210 }), 0, 2),
        ),
        500,
        -380,
      ),
      clock: at(F.clock({ size: 76 }), 720, -376),
      bench: at(F.bench({ width: 240 }), 310, 140),
      machine: at(F.vendingMachine(), 930, 110),
    },
    things: strewn({
      luggage: ['luggage', 96, 480, 150],
      suitcase: ['briefcase', 70, 550, 160],
      guitar: ['guitar', 110, 640, 190, 14],
      pigeon: ['dove', 46, 420, 200],
      pigeon2: ['dove', -44, 480, 226],
      crumb: ['croissant', 46, 360, 222],
      newspaper: ['rolled-up-newspaper', 50, 270, 86],
      coffee: ['hot-beverage', 40, 360, 86],
      umbrella: ['closed-umbrella', 96, 180, 190, 8],
      bouquet: ['bouquet', 74, 740, 206],
      ticket: ['ticket', 50, 560, 226, 10],
      mouse: ['mouse', 44, 700, 236],
      teddy: ['teddy-bear', 62, 60, 150],
      cat: ['cat', 72, 90, 226],
      bin: ['wastebasket', 74, 780, 116],
      phone: ['mobile-phone', 42, 620, 232],
      shoe: ['high-heeled-shoe', 46, 840, 226],
      hat: ['top-hat', 52, 240, 232],
      snail: ['snail', 40, 920, 236],
      owl: ['owl', 52, 160, -470],
    }),
    lit: {
      train: lamplight(
        'M30,-216H150V-124H30zM190,-216H310V-124H190zM530,-216H650V-124H530zM690,-216H810V-124H690zM850,-216H970V-124H850z',
        0.8,
      ),
    },
    lights: [at(glow(240), 500, 60)],
  }),
};

/** A departure board; `lines` are what it says. Origin in its middle. */
function departures(lines: readonly string[]): Drawing {
  // Rows are 38 high and start 45 apart, at -66, -21 and 24, with each text in the middle of its
  // row: -66 + 19 = -47. The board ends at 80, so three lines fit and a fourth, from 69 to 107,
  // would stick out below. The reddish colour goes to the second line by position, whatever it
  // says, which suits the late train in the hall's own list.
  return stack(
    cel(roundRect(-190, -80, 380, 160, 10), '#3A3560'),
    lines.map((text, i) =>
      stack(
        fill(roundRect(-176, -66 + i * 45, 352, 38, 4), '#4A4480'),
        at(words(text, 26, { colour: i === 1 ? '#FF9B8B' : '#FFE08A', width: 330 }), 0, -47 + i * 45),
      ),
    ),
  );
}

/** A station hall: rows of seats, the board, a gate, luggage. */
const stationHall: Plan = {
  wall: '#CFE3EE',
  pattern: 'panel',
  floor: '#D9D3E2',
  accent: C.teal,
  // Any signs given replace the whole built-in timetable, so a single sign makes a board with one
  // row. What lies on the seats is tied to them by numbers alone: both benches stand at y 110 and
  // the cat, book, bottle and noodles at 46, which is 64 higher. Move a bench and its things have
  // to follow.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, signs, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: {
      windowLeft: at(F.window({ width: 220, height: 170 }), 150, -330),
      windowRight: at(F.window({ width: 220, height: 170 }), 850, -330),
    },
    furniture: {
      board: at(departures(signs.length ? signs : ['9:00 远方 准点', '9:05 诗 晚点', '9:10 回家 快了']), 500, -380),
      gate: at(F.barGate({ width: 250, colour: accent, leaf: leaf('gate') }), 500, 20),
      seats1: at(F.longBench({ width: 290, colour: accent }), 170, 110),
      seats2: at(F.longBench({ width: 290, colour: accent }), 830, 110),
      rope: at(F.ropeBarrier({ width: 200 }), 500, 150),
    },
    things: strewn({
      heap1: ['luggage', 104, 330, 196],
      heap2: ['briefcase', 76, 400, 206],
      heap3: ['backpack', 84, 270, 212],
      baby: ['baby-bottle', 44, 120, 46],
      noodles: ['steaming-bowl', 48, 210, 46],
      cat: ['cat', 72, 800, 46],
      book: ['open-book', 48, 890, 46],
      globe: ['globe-showing-asia-australia', 70, 940, 200],
      hen: ['rooster', -76, 690, 206],
      egg: ['egg', 34, 740, 222],
      cactus: ['potted-plant', 110, 60, 220],
      phone: ['mobile-phone', 44, 560, 222],
      coin: ['coin', 38, 470, 228],
      ticket: ['ticket', 50, 620, 230, -10],
      guitar: ['guitar', 104, 840, 222, 16],
      mop: ['broom', 130, 960, 110, 8],
      slipper: ['thong-sandal', 44, 170, 226],
      melon: ['watermelon', 54, 770, 236],
      alarm: ['alarm-clock', 50, 360, 240],
      pigeon: ['dove', 44, 660, -270],
      snail: ['snail', 40, 520, 240],
      rod: ['fishing-pole', 110, 30, 110],
    }),
    lights: [at(glow(260), 500, -160)],
  }),
};

/** Arrivals and security: a belt with an opening for bags (`goods` lie on it), an arch to walk through, a rail for those who wait. */
const stationGate: Plan = {
  wall: '#DDE2F3',
  floor: '#CFD6E2',
  accent: C.blue,
  draw: ({ frame, wall: colour, floor: tiles, accent, signs, goods }) => {
    // Goods that are given are used as they are, and the three bags stand in only for an empty
    // list, so the belt has something on it either way.
    const bags = goods.length ? goods : ['luggage', 'handbag', 'teddy-bear'].map((name) => on(name, 70));
    // Some places are shared and have to be changed together: the plane has the window's 800,
    // -320, and the glow has the screen's 460, -180.
    return {
      back: [wall(frame, colour, 'stripe'), floor(frame, tiles, 'tile')],
      fixed: { window: at(F.window({ width: 300, height: 170, grid: false }), 800, -320) },
      furniture: {
        sign: at(F.shopSign(signs[0] ?? '请慢慢走', { width: 260, colour: accent }), 300, -400),
        arch: at(scanner(), 700, 50),
        machine: at(
          stack(
            cel('M-130,-70V-230Q-130,-250 -110,-250H110Q130,-250 130,-230V-70z', '#7E8EC0'),
            cel(roundRect(-92, -196, 184, 120, 6), '#3A3560', { line: 4 }),
            line('M-60,-196V-80M-20,-196V-80M20,-196V-80M60,-196V-80', '#5B5488', 14),
          ),
          200,
          80,
        ),
        belt: at(F.plateBelt({ width: 560, goods: bags, colour: '#5B5488' }), 290, 80),
        rope: at(F.ropeBarrier({ width: 240, colour: accent }), 860, 160),
        screen: at(F.television({ width: 150, showing: 'x-ray' }), 460, -180),
      },
      things: strewn({
        tray: ['basket', 72, 540, 176],
        belt2: ['gear', 44, 540, 120],
        bottle: ['lotion-bottle', 48, 600, 206],
        scissors: ['scissors', 48, 470, 214],
        shoes: ['mans-shoe', 50, 400, 200],
        shoes2: ['running-shoe', 50, 340, 216],
        dog: ['guide-dog', 84, 790, 210],
        flowers: ['bouquet', 76, 930, 216],
        placard: ['placard', 110, 960, 120],
        globe: ['world-map', 76, 60, -300],
        plane: ['airplane', 60, 800, -320],
        passport: ['passport-control', 54, 560, -330],
        hat: ['top-hat', 52, 240, 226],
        dumbbell: ['bowling', 54, 160, 220],
        fish: ['blowfish', 50, 80, 214],
        cactus: ['cactus', 66, 40, 120],
        coffee: ['hot-beverage', 40, 660, 226],
        phone: ['mobile-phone', 40, 720, 232],
        key: ['key', 42, 300, 238, 20],
        snail: ['snail', 40, 860, 238],
      }),
      lights: [at(glow(240), 460, -180)],
    };
  },
};

/**
 * The walk-through arch of the security gate, with its origin on the ground between the posts. The
 * outline goes round the outside and comes back along the inside, which leaves an opening 124 wide
 * and 262 high; the pale pane fills just that opening and stays see-through.
 */
function scanner(): Drawing {
  return stack(
    cel('M-96,0V-300H96V0H62V-262H-62V0z', '#D9DEEC'),
    cel(roundRect(-80, -292, 160, 24, 6), '#5CC94C', { line: 3.5 }),
    fill('M-62,-262H62V0H-62z', '#BFEBFF', { opacity: 0.3 }),
  );
}

/**
 * The keys are quoted because of the dot in them. They are the names under which a plan is found,
 * so the constants can be renamed freely but the keys cannot.
 */
export default { 'station.platform': platform, 'station.hall': stationHall, 'station.gate': stationGate };
