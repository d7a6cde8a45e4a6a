/** The stairwell of the old house: a landing, a flight, all storeys in a cut. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  INK,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow } from '../time.ts';
import { halfPaintedWall } from '../walls.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

const DOORS = ['#3F7F9F', '#B5563F', '#5F8F5A'];
const PLACES: Record<number, number[]> = { 1: [500], 2: [250, 750], 3: [172, 500, 828] };

/** One to three flat doors (`count`), each 'door1', 'door2', 'door3', shut, ajar or open; their numbers are the `signs`. */
const landing: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  draw: ({ frame, wall: colour, floor: stone, accent, signs, count = 3, leaf }) => {
    const places = PLACES[Math.min(3, Math.max(1, count))] ?? [];
    const each = <T>(name: string, draw: (x: number, i: number) => T) =>
      Object.fromEntries(places.map((x, i) => [`${name}${i + 1}`, draw(x, i)]));
    const number = (i: number) => signs[i] ?? `90${i + 1}`;
    return {
      back: [halfPaintedWall(frame, colour, accent), floor(frame, stone, 'tile')],
      fixed: { bulb: at(F.bulb({ cord: frame.up - 470 }), places.length === 2 ? 500 : 336, -470) },
      furniture: {
        ...each('door', (x, i) =>
          at(F.flatDoor({ colour: DOORS[i], number: number(i), leaf: leaf(`door${i + 1}`) }), x, 2),
        ),
        ...each('bell', (x) => at(F.doorBell(), x + 112, -190)),
        ...each('mat', (x, i) => at(F.mat(['欢迎', '别进', '擦脚'][i], DOORS[(i + 1) % 3]), x, 36)),
      },
      things: {
        meter: at(electricMeters(), places.length === 2 ? 500 : 664, -330),
        water: at(note(['明天', '停水'], { width: 66, height: 74, turn: -5 }), places.length === 2 ? 430 : 336, -290),
        shoes: onFloor('running-shoe', 56, 90, 56),
        heels: onFloor('high-heeled-shoe', 54, 584, 60),
        slippers: onFloor('thong-sandal', 52, 420, 56),
        rack: at(F.carton({ width: 104, height: 70 }), 338, 54),
        cabbage: onTop('leafy-green', 66, 338, -14),
        umbrella: onFloor('closed-umbrella', 110, 668, 46, { turn: 8 }),
        milk: onFloor('glass-of-milk', 44, 738, 58),
        bicycle: onFloor('bicycle', 176, 140, 190),
        cat: onFloor('cat', 88, 880, 92),
        parcel: at(F.carton({ width: 92, height: 58 }), 912, 186),
        duck: onTop('duck', 50, 912, 130),
        broom: onFloor('broom', 150, 32, 96, { turn: 8 }),
        bin: onFloor('wastebasket', 74, 300, 218),
        fishbone: onTop('fish', 48, 300, 140, { turn: -60 }),
        key: onFloor('key', 44, 452, 132, { turn: 30 }),
        letter: onFloor('envelope', 50, 556, 206, { turn: -8 }),
        ball: onFloor('basketball', 54, 404, 232),
        mahjong: onFloor('mahjong-red-dragon', 42, 706, 176),
        chair: at(F.stool({ colour: C.teal }), 780, 236),
        chess: onTop('chess-pawn', 42, 780, 122),
        spider: hung('spider-web', 84, 44, -444, { line: 0 }),
        snail: onFloor('snail', 48, 636, 238),
        ant: onFloor('ant', 38, 496, 246),
      },
      lights: [
        at(glow(230), places.length === 2 ? 500 : 336, -430),
        ...places.filter((_, i) => leaf(`door${i + 1}`) !== 'shut').map((x) => at(glow(190, '#FFB95C'), x - 30, -150)),
      ],
    };
  },
};

/** Meters in a grey box; one of them turns much faster than the others. */
function electricMeters(): Drawing {
  return stack(
    cel(roundRect(-54, -70, 108, 140, 8), '#B9C3D6'),
    [-34, 34].map((y, i) =>
      stack(
        cel(roundRect(-40, y - 27, 80, 54, 6), '#F4F7FB', { line: 3.5 }),
        at(words(i ? '99999' : '00012', 17, { colour: i ? C.red : INK }), 0, y - 10),
        line(path`M-26,${y + 12}h52`, i ? C.red : '#8E9BD0', 5, { dash: i ? '3 9' : undefined }),
      ),
    ),
  );
}

/** Steps that climb to the right, a corner window, a room for brooms underneath. People stand on a step: the n-th lies at (190 + 76n, 500 + 96 − 44n). */
const flight: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  draw: ({ frame, wall: colour, floor: stone, accent, leaf, signs }) => {
    const low = { steps: 9, step: [76, 44] as [number, number] };
    return {
      back: [halfPaintedWall(frame, colour, accent), floor(frame, stone, 'tile')],
      fixed: {
        window: at(F.window({ width: 170, height: 190 }), 330, -316),
        bulb: at(F.bulb({ cord: frame.up - 470 }), 560, -470),
      },
      furniture: {
        under: at(
          F.door({ width: 120, height: 176, colour: '#B5713F', open: leaf('under') !== 'shut', label: signs[0] }),
          888,
          70,
        ),
        landing: cel(path`M874,-300H1020V-250H874z`, '#C9C3D6'),
        flight: at(F.flight({ ...low, colour: '#C9C3D6' }), 190, 96),
        rail: at(F.handrail(low), 190, 96),
      },
      things: {
        floorSign: at(F.poster('9楼 还早', { width: 124, height: 50, colour: C.teal }), 620, -390),
        calligraphy: at(note(['腿要', '好好的'], { width: 84, height: 80, turn: 4 }), 470, -330),
        cat: onTop('cat', 84, 620, -170),
        ball: onTop('soccer-ball', 52, 304, 8),
        melon: onTop('watermelon', 62, 458, -80),
        shoe: onTop('running-shoe', 54, 378, -36),
        plant: onTop('potted-plant', 84, 300, -206),
        turtle: onTop('turtle', 62, 228, 52),
        banana: onTop('banana', 46, 686, -214, { turn: 20 }),
        bucket: onTop('bucket', 62, 766, -256),
        bicycle: onFloor('bicycle', 170, 104, 190),
        broom: onFloor('broom', 150, 780, 100, { turn: 10 }),
        boxes: at(F.carton({ width: 110, height: 70 }), 690, 110),
        clock: onTop('mantelpiece-clock', 62, 690, 40),
        chair: at(F.chair({ colour: C.orange }), 940, 216),
        umbrella: onFloor('closed-umbrella', 100, 42, 112, { turn: -8 }),
        mouse: onFloor('mouse', 48, 606, 130),
        letter: onFloor('envelope', 48, 520, 196, { turn: 8 }),
        skateboard: onFloor('skateboard', 84, 330, 196),
        key: onFloor('key', 42, 430, 226, { turn: 20 }),
        sled: onFloor('sled', 96, 800, 226),
        snail: onFloor('snail', 46, 250, 236),
        web: hung('spider-web', 92, 48, -440, { line: 0 }),
        medal: onFloor('sports-medal', 46, 640, 236),
        fan: onFloor('toolbox', 74, 560, 120),
      },
      lights: [at(glow(230), 560, -430)],
    };
  },
};

/** What stands before the doors of each floor; mirrored on every second one. */
const BELONGINGS: [name: string, size: number, x: number][][] = [
  [
    ['bicycle', 96, 290],
    ['umbrella', 44, 82],
    ['postbox', 66, 790],
    ['school-backpack', 50, 876],
    ['mouse', 40, 700],
    ['wastebasket', 50, 930],
    ['soccer-ball', 38, 222],
    ['rabbit', 44, 330],
  ],
  [
    ['violin', 84, 240],
    ['potted-plant', 70, 880],
    ['cat', 54, 800],
    ['running-shoe', 40, 82],
    ['drum', 52, 300],
    ['cactus', 50, 930],
    ['snail', 38, 720],
  ],
  [
    ['ox', 90, 830],
    ['basket', 54, 240],
    ['leafy-green', 44, 300],
    ['glass-of-milk', 38, 84],
    ['wrapped-gift', 50, 920],
    ['ghost', 48, 740],
    ['high-heeled-shoe', 38, 212],
  ],
];

/** A cut through up to seven floors (`count`) with a stair that goes to and fro; made for the 'full' size, where each floor is 220 high. */
const storeys: Plan = {
  wall: '#EDE6D8',
  floor: '#B9AFC0',
  accent: '#8FBFA0',
  draw: ({ frame, wall: colour, accent, signs, count = 9 }) => {
    const high = 222;
    const base = Math.min(frame.down - 40, 700);
    const level = (i: number) => base - i * high;
    const shown = Array.from({ length: count }, (_, i) => i).filter((i) => level(i) - high > -frame.up - 30);
    const run = { steps: 6, step: [58, (high - 40) / 6] as [number, number] };
    const storey = (i: number) => {
      const y = level(i);
      const tint = i % 2 ? mix(colour, '#CFEAF2', 0.5) : colour;
      return stack(
        fill(path`M40,${y - high}H960V${y}H40z`, tint),
        fill(path`M40,${y - 84}H960V${y}H40z`, accent),
        at(F.flatDoor({ width: 84, height: 158, colour: DOORS[i % 3] }), i % 2 ? 850 : 150, y - 2),
        at(F.window({ width: 74, height: 70, grid: false }), 500, y - 140),
        at(words(signs[i] ?? `${i + 1}`, 54, { colour: shade(tint, 0.22) }), i % 2 ? 720 : 280, y - 150),
        cel(path`M30,${y}H970v24H30z`, '#C9C3D6', { shift: [0, -6] }),
      );
    };
    const stair = (i: number) =>
      at(stack(F.flight(run), F.handrail({ ...run, colour: WOOD.dark })), i % 2 ? 674 : 326, level(i), {
        flip: i % 2 === 1,
        scale: 1,
      });
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, '#8E86B0'),
        shown.map(storey),
        shown.slice(0, -1).map(stair),
        cel(
          path`M-10,${-frame.up - 10}H44V${frame.down + 10}H-10zM956,${-frame.up - 10}H1010V${frame.down + 10}H956z`,
          '#B56F5C',
          {
            shift: [-6, 0],
          },
        ),
      ],
      furniture: {
        ...Object.fromEntries(
          shown.map((i) => [`mat${i + 1}`, at(F.mat(), i % 2 ? 850 : 150, level(i) + 2, { scale: 0.7 })]),
        ),
      },
      things: Object.fromEntries(
        shown.flatMap((i) =>
          (BELONGINGS[i % BELONGINGS.length] ?? []).map(([name, size, x]) => [
            `${name}${i + 1}`,
            onTop(name, size, i % 2 ? WIDTH - x : x, level(i) + 2),
          ]),
        ),
      ),
      lights: shown.map((i) => at(glow(130), 500, level(i) - 120)),
    };
  },
};

export const stairs = {
  'stairs.landing': landing,
  'stairs.flight': flight,
  'stairs.storeys': storeys,
};
