/** Where people wait, meet and go by: platform, station hall, arrivals, bus stop, square, school yard, gates, roads. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
  words,
} from '../../draw/index.ts';
import { signpost, streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush, hill, skyline, tree } from '../outdoors.ts';
import { dusk, flagstones, meadow, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, floor, WIDTH, wall } from '../surfaces.ts';
import { GLASS, glow, lamplight, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import { on, type Plan } from './plan.ts';
import { strewn } from './strewn.ts';

const TOWN = { wall: '#F2D3A8', floor: '#D3CADB', accent: C.blue, outdoors: 'ground' } as const;

/** Sky, town and trees, as behind most places in a town. */
function townBehind(frame: Frame, foot = -20): Drawing[] {
  return [
    sky(frame),
    fill('M0,0h1000v60H0z', skyNow().low),
    at(skyline(WIDTH, skyNow().town, 5, 1.5), 0, foot),
    ...[60, 330, 690, 950].map((x, i) =>
      at(tree({ size: 0.8 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, foot + 24),
    ),
  ];
}

/** The side of a train that stands at the platform; its doors open. Windows take passengers. */
function train(colour: string, open: boolean): Drawing {
  const windows = [90, 250, 590, 750, 910].map((x) =>
    cel(roundRect(x - 60, -216, 120, 92, 14), GLASS[lampsBurn() ? 'night' : 'day'], { line: 4 }),
  );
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
    const bags = goods.length ? goods : ['luggage', 'handbag', 'teddy-bear'].map((name) => on(name, 70));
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

function scanner(): Drawing {
  return stack(
    cel('M-96,0V-300H96V0H62V-262H-62V0z', '#D9DEEC'),
    cel(roundRect(-80, -292, 160, 24, 6), '#5CC94C', { line: 3.5 }),
    fill('M-62,-262H62V0H-62z', '#BFEBFF', { opacity: 0.3 }),
  );
}

/** A bus stop seen from the road: shelter, timetable, bench, lamp; 'shelter', 'sign' and the rest can go, as in older times. */
const busStop: Plan = {
  ...TOWN,
  accent: C.teal,
  draw: ({ frame, floor: slabs, accent, signs }) => ({
    back: [
      ...townBehind(frame),
      floor({ up: 0, down: Math.min(frame.down, 150) }, slabs, 'tile', false),
      framed(
        stack(
          fill(path`M0,150h1000v${frame.down}H0z`, '#8A86A8'),
          cel('M-20,140h1040v22H-20z', '#D5C6DA', { line: 3.5, shift: [0, -6] }),
          fill('M60,236h160l-20,16H40zM400,236h160l-20,16H380zM740,236h160l-20,16H720z', '#FFFFFF', { opacity: 0.9 }),
        ),
        0,
        136,
        WIDTH,
        frame.down,
      ),
      sunshine({ up: 0, down: 140 }, { from: 240, to: 760, lean: 100 }),
    ],
    furniture: {
      lamp: at(streetLamp({ on: lampsBurn() }), 110, 90),
      shelter: at(F.busShelter({ colour: accent, text: signs[0] ?? '9路' }), 500, 92),
      sign: at(signpost(signs[1] ?? '柿子巷', C.blue), 850, 110),
      bin: strewn({ b: ['wastebasket', 76, 780, 112] }).b as Drawing,
      bush: at(bush({ width: 150 }), 930, 60),
    },
    things: strewn({
      puddleDuck: ['duck', 60, 640, 206],
      cat: ['cat', 70, 440, 8],
      newspaper: ['rolled-up-newspaper', 48, 540, 8],
      umbrella: ['closed-umbrella', 90, 300, 116, 8],
      pigeon: ['dove', 44, 360, 126],
      snack: ['french-fries', 44, 400, 132],
      hydrant: ['fire-extinguisher', 70, 210, 116],
      bicycle: ['bicycle', 130, 940, 126],
      roofCat: ['black-cat', 66, 620, -220],
      bird: ['bird', 40, 420, -224],
      shoe: ['running-shoe', 46, 260, 228],
      suitcase: ['luggage', 80, 580, 120],
      ball: ['basketball', 50, 460, 224],
      cone: ['construction', 70, 860, 222],
      snail: ['snail', 40, 180, 206],
      coin: ['coin', 36, 540, 230],
      thermos: ['lotion-bottle', 44, 700, 124],
      phone: ['mobile-phone', 40, 350, 224],
      leaf: ['maple-leaf', 42, 100, 220],
      turtle: ['turtle', 58, 760, 230],
      plane: ['airplane', 60, 800, -400],
    }),
    lit: { shelter: lamplight('M290,-190H710V72H290z', 0.8), lamp: at(glow(150), 166, -220) },
  }),
};

/** A paved square: fountain or statue in the middle, lamps, benches, pigeons. The piece 'statue' can be anything on a plinth. */
const square: Plan = {
  ...TOWN,
  floor: '#E3D3C4',
  draw: ({ frame, floor: stones, signs }) => ({
    back: [
      ...townBehind(frame),
      at(F.oldShop({ width: 230, sign: '照相', leaf: 'shut', colour: '#C9744A' }), 120, 6, { scale: 0.8 }),
      flagstones(frame, stones),
      line(ellipse(500, 130, 360, 88), light(stones, 0.5), 16, { opacity: 0.8 }),
      sunshine({ up: 0, down: frame.down }, { from: 200, to: 700 }),
    ],
    furniture: {
      fountain: at(F.fountain(), 720, 120),
      statue: at(F.monument(on('ox', 150), { text: signs[0] ?? '加班者' }), 320, 120),
      lampLeft: at(streetLamp({ on: lampsBurn() }), 60, 80),
      lampRight: at(streetLamp({ on: lampsBurn() }), 900, 80),
      bench: at(F.bench({ width: 220 }), 520, 64),
      tree: at(tree({ size: 0.8 }), 936, 40),
    },
    things: strewn({
      dove1: ['dove', 46, 320, -190],
      dove2: ['dove', -44, 420, 176],
      dove3: ['dove', 44, 480, 200],
      dove4: ['dove', -42, 560, 190],
      bread: ['baguette-bread', 52, 520, 226],
      balloons: ['balloon', 84, 180, 60],
      icecream: ['soft-ice-cream', 46, 470, 8],
      hat: ['top-hat', 54, 240, 206],
      violin: ['violin', 76, 170, 196],
      coin: ['coin', 38, 300, 222],
      duck: ['duck', 50, 720, 56],
      goldfish: ['tropical-fish', 40, 790, 56],
      skate: ['skateboard', 76, 640, 226],
      camera: ['camera', 50, 560, 8],
      stroller: ['shopping-cart', 96, 850, 200],
      ball: ['soccer-ball', 50, 100, 226],
      kite: ['kite', 76, 480, -340, 10],
      cat: ['black-cat', 70, 760, 222],
      chess: ['chess-pawn', 42, 380, 236],
      snail: ['snail', 40, 930, 236],
    }),
    lights: [at(glow(170), 116, -230), at(glow(170), 956, -230)],
  }),
};

/** A school yard: running track, flag pole, basketball hoop, the school behind. */
const schoolYard: Plan = {
  ...TOWN,
  floor: '#E5785F',
  accent: C.red,
  draw: ({ frame, wall: colour, floor: track, accent, signs }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, skyNow().town, 2, 1), 0, -40),
      at(schoolHouse(colour, signs[0] ?? '三加一小学'), 500, 6),
      at(tree({ size: 1 }), 60, 10),
      meadow({ down: 60 }, '#8CD06A'),
      framed(
        stack(
          fill(path`M0,56h1000V${frame.down}H0z`, track),
          line(
            [96, 150, 216, 296, 400, 520].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''),
            '#FFF6E6',
            7,
          ),
        ),
        0,
        50,
        WIDTH,
        frame.down,
      ),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 800 }),
    ],
    furniture: {
      flag: at(flagPole(accent), 236, 54),
      hoop: at(hoop(), 860, 70),
      tree: at(tree({ size: 1.2, colour: '#58B85C' }), 940, 84),
      stand: at(podium(), 500, 64),
    },
    things: strewn({
      ball: ['basketball', 54, 780, 140],
      football: ['soccer-ball', 52, 330, 170],
      goal: ['goal-net', 120, 110, 84],
      rope: ['knot', 54, 420, 210],
      whistle: ['megaphone', 56, 500, -26],
      medal: ['sports-medal', 48, 590, 190],
      bag: ['school-backpack', 76, 690, 96],
      bag2: ['backpack', 72, 640, 92],
      shuttle: ['badminton', 56, 230, 196],
      shoe: ['running-shoe', 50, 480, 226],
      water: ['cup-with-straw', 50, 400, 92],
      stopwatch: ['stopwatch', 46, 560, 232],
      hedgehog: ['hedgehog', 54, 60, 206],
      turtle: ['turtle', 60, 170, 232],
      rabbit: ['rabbit', 66, 300, 236],
      book: ['open-book', 48, 720, 226],
      kite: ['kite', 74, 680, -380, 10],
      cat: ['cat', 70, 860, 210],
      cone: ['construction', 66, 920, 226],
      swing: ['playground-slide', 120, 350, 50],
      bird: ['bird', 40, 500, -322],
      snail: ['snail', 40, 640, 238],
    }),
  }),
};

function schoolHouse(colour: string, text: string): Drawing {
  const rows = [-250, -160, -70].flatMap((y) =>
    [-210, -140, -70, 70, 140, 210].map((x) =>
      cel(roundRect(x - 24, y, 48, 54, 5), GLASS[lampsBurn() ? 'evening' : 'day'], { line: 3.5 }),
    ),
  );
  return stack(
    cel('M-260,0V-276H260V0z', colour),
    rows,
    cel('M-50,0V-330L0,-366L50,-330V0z', light(colour, 0.3)),
    cel(ellipse(0, -300, 21), '#FFFFFF', { line: 4, inside: line('M0,-300v-13M0,-300h9', INK, 4) }),
    cel(roundRect(-32, -84, 64, 84, 6), '#B5713F'),
    at(
      stack(
        cel(roundRect(-104, -19, 208, 38, 6), C.red, { line: 4 }),
        words(text, 27, { colour: '#FFFFFF', width: 190 }),
      ),
      0,
      -214,
    ),
  );
}

function flagPole(colour: string): Drawing {
  return stack(
    line('M0,0V-330', INK, 14),
    line('M0,0V-330', '#E3E8F3', 6),
    cel('M4,-326Q50,-344 96,-322T140,-320V-262Q100,-252 60,-266T4,-268z', colour),
    cel(roundRect(-30, -14, 60, 18, 4), '#C9C3D6'),
  );
}

function hoop(): Drawing {
  return stack(
    line('M0,0V-230', INK, 18),
    line('M0,0V-230', '#7E8EC0', 9),
    cel(roundRect(-66, -310, 132, 92, 8), '#FFFFFF', { inside: line('M-24,-282h48v34h-48z', C.red, 5) }),
    line('M-30,-236L-20,-190M-10,-236L-6,-190M10,-236L6,-190M30,-236L20,-190', '#FFFFFF', 5),
    line('M-32,-236h64', INK, 13),
    line('M-32,-236h64', C.orange, 7),
  );
}

function podium(): Drawing {
  return stack(
    cel('M-130,0V-46H-44V-86H44V-34H130V0z', '#F7F5FF'),
    at(words('1', 34), 0, -48),
    at(words('2', 26), -86, -22),
    at(words('3', 24), 86, -16),
  );
}

/** The gate of a school, works, zoo or estate, with its guard's box: `signs[0]` names it, 'gate' opens, people wait before it. */
const gate: Plan = {
  ...TOWN,
  draw: ({ frame, wall: colour, floor: slabs, accent, signs, leaf }) => ({
    back: [
      ...townBehind(frame, -120),
      wall({ up: 190, down: 0 }, colour, 'brick'),
      fill('M0,-200h1000v16H0z', '#A8594A'),
      fill('M300,-190H700V0H300z', mix('#9ADB7A', skyNow().low, 0.3)),
      at(tree({ size: 0.7 }), 420, 0),
      at(tree({ size: 0.6, colour: '#58B85C' }), 590, 0),
      floor(frame, slabs, 'tile', false),
      dusk(60, 0.16),
      sunshine({ up: 180, down: frame.down }),
    ],
    furniture: {
      gate: at(F.barGate({ colour: accent, text: signs[0] ?? '柿子花园', leaf: leaf('gate') }), 500, 20),
      box: at(guardBox(accent), 850, 60),
      lockers: at(
        F.pigeonholes({
          columns: 3,
          rows: 3,
          cell: [62, 56],
          goods: ['package', 'wrapped-gift', 'envelope', 'package'].map((name) => on(name, 38)),
        }),
        130,
        40,
      ),
      barrier: at(
        stack(
          line('M0,0V-90', INK, 24),
          line('M0,0V-90', '#5B5488', 15),
          line('M0,-84H220', INK, 20),
          line('M0,-84H220', '#FFFFFF', 12),
          line('M0,-84H220', C.red, 12, { dash: '26 34' }),
        ),
        700,
        120,
      ),
    },
    things: strewn({
      van: ['delivery-truck', 170, 130, 190],
      parcel: ['package', 62, 270, 120],
      parcel2: ['package', 50, 320, 132],
      cat: ['cat', 70, 850, -190],
      tea: ['hot-beverage', 42, 700, 206],
      dog: ['dog', 78, 930, 196],
      scooter: ['motor-scooter', 130, 360, 206],
      plant: ['potted-plant', 90, 320, 40],
      plant2: ['potted-plant', 90, 680, 30],
      bag: ['school-backpack', 70, 480, 190],
      balloon: ['balloon', 74, 600, 130],
      bouquet: ['bouquet', 66, 560, 216],
      umbrella: ['umbrella', 84, 780, 226],
      cone: ['construction', 66, 240, 222],
      pigeon: ['dove', 44, 230, -200],
      crow: ['black-bird', 44, 780, -200],
      key: ['key', 42, 430, 232, 20],
      ball: ['tennis', 38, 640, 232],
      shoe: ['high-heeled-shoe', 44, 860, 236],
      newspaper: ['rolled-up-newspaper', 46, 520, 238],
      snail: ['snail', 40, 60, 236],
    }),
    lit: { box: stack(lamplight('M798,-130H902V-38H798z'), at(glow(160), 850, -90)), gate: at(glow(180), 500, -200) },
  }),
};

/** A guard's box with a window; who watches is put behind it. Origin at its foot. */
function guardBox(colour: string): Drawing {
  return stack(
    cel('M-74,0V-210H74V0z', light(colour, 0.35)),
    cel(roundRect(-52, -190, 104, 92, 6), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 }),
    cel(roundRect(-64, -98, 128, 14, 5), '#FFF6E6', { line: 4 }),
    cel('M-92,-206L-70,-240H70L92,-206z', colour),
    at(words('值班', 28, { colour: '#FFFFFF', line: 4 }), 0, -46),
  );
}

interface Drive {
  far: string;
  land: 'sea' | 'hills' | 'fields';
}

/** A road from the side, for things that drive: verge, asphalt and land are strips over the whole width. */
const road = ({ far, land }: Drive): Plan => ({
  ...TOWN,
  floor: '#8A86A8',
  draw: ({ frame, floor: asphalt, signs }) => ({
    back: [
      sky(frame),
      land === 'sea'
        ? stack(
            fill('M0,-150h1000v200H0z', F.waterNow('#2FA6D6')),
            line(
              'M80,-120q10,-8 20,0t20,0M360,-90q10,-8 20,0t20,0M640,-124q10,-8 20,0t20,0M860,-84q10,-8 20,0t20,0',
              '#E6F8FF',
              4,
            ),
          )
        : hill(
            [
              [-20, -150],
              [240, land === 'hills' ? -330 : -190],
              [520, -150],
              [780, land === 'hills' ? -300 : -200],
              [1020, -140],
            ],
            40,
            mix(far, skyNow().low, 0.4),
          ),
      hill(
        [
          [-20, -50],
          [300, -84],
          [640, -40],
          [1020, -80],
        ],
        60,
        far,
      ),
      at(meadow({ down: 60 }, mix(far, '#8CD06A', 0.5)), 0, 0),
      framed(
        stack(
          cel(path`M-20,56H1020V${frame.down + 20}H-20z`, asphalt, { shift: [0, 9], shade: light(asphalt, 0.4) }),
          fill(Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 20},146h92v12h-92z`).join(''), '#FFFFFF'),
          line('M0,76H1000', '#FFFFFF', 6),
        ),
        0,
        52,
        WIDTH,
        frame.down,
      ),
    ],
    furniture: {
      tree: at(tree({ size: 0.9 }), 160, 40),
      sign: at(signpost(signs[0] ?? '还有9里', C.green), 800, 50),
      rail: at(F.rail({ width: 1000, height: 34, step: 120, colour: '#C9D3E2' }), 500, 56),
      car: strewn({ c: ['automobile', -210, 470, 150] }).c as Drawing,
    },
    things: strewn({
      bus: ['bus', 210, 190, 236],
      tractor: ['tractor', 140, 760, 150],
      chicken: ['chicken', 62, 620, 206],
      chick: ['baby-chick', 38, 560, 220],
      chick2: ['baby-chick', 36, 520, 228],
      turtle: ['turtle', 62, 860, 216],
      tyre: ['wheel', 60, 340, 226],
      cone: ['construction', 70, 930, 150],
      balloon: ['balloon', 80, 620, -280],
      cow: ['cow', 90, 330, 34],
      sheep: ['ewe', 70, 560, 36],
      birds: ['bird', 42, 440, -200],
      kite: ['kite', 70, 890, -350, 14],
      suitcase: ['luggage', 74, 420, 236],
      hat: ['top-hat', 50, 690, 228],
      banana: ['banana', 44, 770, 234, 20],
      petrol: ['fuel-pump', 90, 930, 40],
      plane: ['small-airplane', 66, 240, -390],
      hedgehog: ['hedgehog', 52, 60, 90],
      helicopter: ['helicopter', 84, 760, -420],
      snail: ['snail', 40, 480, 240],
    }),
  }),
});

/** 'station.platform', '.hall', '.gate'; 'busStop', 'square', 'schoolYard', 'gate'; 'road.sea', '.hills', '.fields'. */
export const publicPlaces = {
  'station.platform': platform,
  'station.hall': stationHall,
  'station.gate': stationGate,
  busStop,
  square,
  schoolYard,
  gate,
  'road.sea': road({ far: '#E9D9A0', land: 'sea' }),
  'road.hills': road({ far: '#9ADB7A', land: 'hills' }),
  'road.fields': road({ far: '#F0CE5E', land: 'fields' }),
};
