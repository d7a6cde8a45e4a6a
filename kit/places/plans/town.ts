/** Where people live and shop: a street in town, a village. */
import { at, C, cel, type Drawing, ellipse, fill, gradient, line, mix, path, shade, stack } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import {
  cottage,
  fence,
  lantern,
  shopHouse,
  signpost,
  streetLamp,
  trafficLight,
  washingLine,
  well,
} from '../buildings.ts';
import { grass, hill, skyline, tree } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Pavement, kerb, road and a zebra crossing. */
function road({ down }: Frame, colour: string): Drawing {
  // The joints of the paving, gathered into one path so that they are stroked in one go. Each
  // leans 30 to the left over its height of 120. They begin at x -60 and end at 1080, outside the
  // picture on both sides, so the lean leaves no bare corner at the right.
  const slabs = Array.from({ length: 13 }, (_, i) => path`M${i * 95 - 60},0l-30,120`).join('');
  // The near row of the crossing, from y 206 to 240. Seven stripes at steps of 160 go from -40 to
  // 920, and the last one ends at 1016, so the row fills the whole width.
  const stripes = Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 40},${206}h96l-20,34h-96z`).join('');
  // The order matters here. The soft shadow at the foot of the houses fades out over 40 and has to
  // lie on the paving and its joints. The kerb comes after the asphalt because it bridges the
  // strip from 122 to 132 that neither pavement nor road covers. In a frame deeper than 400 a
  // second row of stripes follows at 470, shifted 50 to the left of the first; otherwise that
  // entry is false and adds nothing.
  return stack(
    fill(path`M0,0h${WIDTH}v122h${-WIDTH}z`, '#E9DCE0'),
    line(slabs, '#CDB9C6', 3.5),
    fill(
      path`M0,0h${WIDTH}v40h${-WIDTH}z`,
      gradient([
        ['#5A2A78', 0.26],
        ['#5A2A78', 0],
      ]),
    ),
    fill(path`M0,132h${WIDTH}v${down}h${-WIDTH}z`, colour),
    cel(path`M-10,118h${WIDTH + 20}v22h${-WIDTH - 20}z`, '#D5C6DA', { line: 3.5, shift: [0, -6] }),
    fill(stripes, '#FFFFFF', { opacity: 0.9 }),
    down > 400 &&
      fill(Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 90},470h96l-20,34h-96z`).join(''), '#FFFFFF', {
        opacity: 0.9,
      }),
  );
}

/** A shopping street. */
export const street: Plan = {
  outdoors: 'ground',
  wall: '#FFB77A',
  floor: '#8A86A8',
  accent: C.red,
  // The plan's wall colour and accent reach only the first house and its awning; the other three
  // keep colours of their own, so a repainted street still looks varied. `lampsBurn()` decides
  // whether the lamp is lit, while the glow has its own place, 56 to the right of the lamp's foot
  // and 310 above it, and has to be moved with it. Cat, raccoon and pigeon are set by hand to
  // heights on the houses and have to be checked when a house changes its height.
  draw: ({ frame, wall: paint, floor: asphalt, accent }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, skyNow().town, 1, 2.4), 0, -120),
      at(
        shopHouse({
          width: 262,
          height: 470,
          colour: paint,
          sign: '小吃店',
          awning: accent,
          goods: [on('dumpling', 38), on('steaming-bowl', 40)],
        }),
        130,
        2,
      ),
      at(
        shopHouse({
          width: 236,
          height: 372,
          colour: '#FFE08A',
          sign: '花店',
          awning: '#5CC86B',
          roof: '#D9604C',
          goods: [on('tulip', 44), on('rose', 40), on('sunflower', 44)],
        }),
        384,
        2,
      ),
      at(
        shopHouse({
          width: 262,
          height: 486,
          colour: '#B7A3F0',
          sign: '超市',
          awning: '#3FA7E0',
          goods: [on('watermelon', 38), on('pineapple', 46)],
        }),
        636,
        2,
      ),
      at(
        shopHouse({
          width: 236,
          height: 386,
          colour: '#9ADBC6',
          sign: '理发',
          awning: C.purple,
          roof: '#6E7FA8',
          goods: [on('scissors', 40)],
        }),
        888,
        2,
      ),
      road(frame, asphalt),
    ],
    furniture: {
      lamp: at(streetLamp({ on: lampsBurn() }), 486, 96),
      tree: at(tree({ size: 0.95 }), 270, 92),
      light: at(trafficLight(), 958, 110),
      busStop: at(signpost('车站', C.blue), 764, 96),
      car: onFloor('automobile', 200, 170, 206, { flip: true }),
    },
    things: {
      roofCat: onTop('cat', 62, 330, -414),
      raccoon: onTop('raccoon', 62, 690, -224),
      pigeon: onTop('dove', 50, 530, -264),
      ufo: hung('flying-saucer', 68, 900, -462),
      bicycle: onFloor('bicycle', 130, 628, 98),
      hydrant: onFloor('fire-extinguisher', 74, 410, 92),
      dog: onFloor('dog', 84, 72, 96),
      bin: onFloor('wastebasket', 76, 844, 92),
      banana: onFloor('banana', 48, 560, 108, { turn: 20 }),
      postbox: onFloor('postbox', 96, 24, 84),
      rooster: onFloor('rooster', 72, 520, 226),
      chick: onFloor('baby-chick', 40, 462, 232),
      chickSmall: onFloor('baby-chick', 40, 418, 234),
      bear: onTop('bear', 66, 152, 150),
      scooter: onFloor('motor-scooter', 140, 780, 234, { flip: true }),
      hole: onFloor('hole', 84, 640, 246),
      construction: onFloor('construction', 78, 916, 232),
      puddle: at(puddle(110), 330, 176),
      coin: onFloor('coin', 38, 336, 112),
      octopus: onTop('octopus', 56, 640, 212),
    },
    lights: [at(glow(130), 542, -214)],
  }),
};

/** A village with cottages, a well and animals. */
export const village: Plan = {
  outdoors: 'ground',
  wall: '#FFF3E0',
  floor: '#E9CF9A',
  accent: C.red,
  // Both hills go down to 60, and the earth, which starts at -6, is painted over their feet, so
  // the horizon stays straight. The earth's height is `frame.down + 6` to make up for that start
  // and end exactly at the lower edge. The zeros in the two `map` calls only serve the type, as
  // each pair has both numbers. The frog uses `onTop` at y 8 because it sits on the well, 84 above
  // its foot. Each lantern has its glow 30 below it at the same x, so lantern and light move
  // together.
  draw: ({ frame, wall: plaster, floor: earth, accent }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -150],
          [190, -290],
          [420, -160],
          [680, -300],
          [1020, -170],
        ],
        60,
        mix('#7CB8A8', skyNow().low, 0.35),
      ),
      hill(
        [
          [-20, -80],
          [300, -130],
          [620, -70],
          [1020, -140],
        ],
        60,
        '#9ADB7A',
      ),
      fill(path`M0,-6h${WIDTH}v${frame.down + 6}h${-WIDTH}z`, earth),
      fill(
        path`M0,-6h${WIDTH}v90h${-WIDTH}z`,
        gradient([
          ['#5A2A78', 0.2],
          ['#5A2A78', 0],
        ]),
      ),
      [
        [60, 120],
        [330, 60],
        [560, 110],
        [770, 60],
        [930, 190],
        [240, 236],
        [690, 244],
      ].map(([x = 0, y = 0]) => at(grass('#8FB85A'), x, y)),
      [
        [180, 150],
        [430, 180],
        [620, 200],
        [860, 130],
      ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 40, 9), shade(earth, 0.12))),
    ],
    furniture: {
      tree: at(tree({ size: 1.1 }), 490, 6),
      cottage: at(cottage({ colour: plaster }), 196, 16),
      barn: at(cottage({ width: 280, colour: '#F7D9B0', roof: '#D9604C' }), 822, 12),
      fence: at(fence({ width: 190 }), 560, 22),
      well: at(well(), 668, 92),
    },
    things: {
      line: at(washingLine(250, [accent, '#7CC7E8', C.yellow]), 500, -152),
      lanternLeft: at(lantern({ size: 44 }), 120, -190),
      lanternRight: at(lantern({ size: 44 }), 280, -190),
      corn: onTop('ear-of-corn', 54, 520, -50, { turn: 12 }),
      chilli: hung('hot-pepper', 46, 36, -150, { turn: 60 }),
      rooster: onTop('rooster', 78, 800, -282),
      catRoof: onTop('black-cat', 76, 220, -282),
      cow: onFloor('ox', 150, 884, 126, { flip: true }),
      pig: onFloor('pig', 124, 108, 148),
      turkey: onFloor('turkey', 86, 300, 118),
      egg: onFloor('egg', 34, 348, 128),
      goose: onFloor('goose', 90, 400, 92),
      tractor: onFloor('tractor', 150, 920, 246, { flip: true }),
      pumpkin: onFloor('jack-o-lantern', 72, 50, 234),
      cabbage: onFloor('leafy-green', 62, 134, 238),
      bucket: onFloor('bucket', 66, 760, 106),
      frog: onTop('frog', 44, 668, 8),
      dog: onFloor('dog', 84, 290, 222),
      mouse: onFloor('mouse', 54, 770, 200, { flip: true }),
      cheese: onFloor('cheese-wedge', 44, 704, 210),
      sheaf: onFloor('sheaf-of-rice', 80, 28, 62),
    },
    lights: [at(glow(90, '#FFB35C'), 120, -160), at(glow(90, '#FFB35C'), 280, -160)],
  }),
};
