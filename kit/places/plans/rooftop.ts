/** High above the town: a flat roof, the ridges of old roofs, a balcony, a house front full of windows, the same house cut open. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  light,
  line,
  mix,
  path,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { tiledRoof, washingLine } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { lampsBurn, setting } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow, lamplight, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

const HOUSE = { wall: '#F2C9A0', floor: '#CFC3D6', accent: '#4F8F9A', outdoors: 'ground' } as const;

/** A flat roof with a water tank, lines and a door to the stairs (opens: 'door'); the town lies below the low wall. */
const flat: Plan = {
  ...HOUSE,
  draw: ({ frame, wall: colour, floor: slabs, leaf }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.45), 6, 1.1), 0, -10),
      at(skyline(WIDTH, skyNow().town, 2, 0.8), 0, 0),
      floor(frame, slabs, 'tile', false),
      sunshine({ up: 0, down: frame.down }, { from: 300, to: 800 }),
      framed(
        stack(
          cel(path`M-20,8V-62H1020V8z`, colour, { shift: [0, -8] }),
          cel(path`M-20,-62h1040v-20H-20z`, light(colour, 0.4)),
        ),
        0,
        -86,
        WIDTH,
        96,
      ),
    ],
    furniture: {
      tank: at(F.waterTank(), 130, 60),
      house: at(F.roofHouse({ leaf: leaf('door') }), 850, 40),
      aerial: at(F.aerial(210), 640, -76),
      line: at(F.clothesLine(420, 240), 440, 92),
      washing: at(washingLine(380, [C.red, '#FFFFFF', C.blue, C.yellow]), 440, -138),
      chair: at(F.armchair({ width: 180, colour: C.teal }), 210, 216),
      crate: at(F.carton({ width: 110, height: 70 }), 640, 190),
    },
    things: strewn({
      pigeon: ['dove', 44, 590, -254],
      pigeon2: ['dove', -44, 690, -254],
      catTank: ['black-cat', 70, 130, -204],
      sunflower: ['sunflower', 96, 700, 66],
      tomatoes: ['tomato', 46, 740, 70],
      cactus: ['cactus', 56, 778, 74],
      kite: ['kite', 84, 330, -330, 16],
      balloon: ['balloon', 76, 520, -360],
      dish: ['satellite-antenna', 84, 940, -238],
      telescope: ['telescope', 96, 560, 200],
      cat: ['cat', 76, 206, 130],
      tea: ['hot-beverage', 44, 640, 118],
      radio: ['radio', 50, 320, 210],
      melon: ['watermelon', 54, 390, 226],
      slippers: ['thong-sandal', 44, 100, 232],
      dumbbell: ['boxing-glove', 50, 470, 232],
      guitar: ['guitar', 116, 920, 206, 14],
      umbrella: ['umbrella', 84, 800, 226],
      plane: ['airplane', 64, 780, -400],
      snail: ['snail', 40, 720, 238],
    }),
    lights: [at(glow(150), 850, -130)],
  }),
};

/** A row of tiles with its ridge, as wide as the place; cats and people walk on the ridge or hide behind it. */
function ridge(y: number, colour: string, shift: number): Drawing {
  const face = 150;
  const rows = Array.from({ length: 29 }, (_, i) => path`M${i * 38 - 30 + shift},${y}l${(i - 14) * 1.6},${face}`).join(
    '',
  );
  const caps = Array.from({ length: 29 }, (_, i) => ellipse(i * 38 - 12 + shift, y + face, 16, 12)).join('');
  return framed(
    stack(
      cel(path`M-20,${y}H1020V${y + face}H-20z`, colour, {
        shift: [0, -12],
        inside: line(rows, shade(colour, 0.3), 6),
      }),
      cel(caps, light(colour, 0.14), { line: 4 }),
      cel(roundRect(-24, y - 16, 1048, 26, 12), light(colour, 0.26)),
    ),
    0,
    y - 20,
    WIDTH,
    face + 40,
  );
}

/** Ridges of old roofs like steps: 'ridge1' is the farthest. Feet stand at y 420, 560 and 700 of a picture. */
const tiles: Plan = {
  ...HOUSE,
  floor: '#5F6E98',
  outdoors: 'air',
  draw: ({ frame, floor: colour }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.3), 4, 1.2), 0, -70),
      at(tree({ size: 1.2, colour: '#58B85C' }), 860, 10),
      fill(path`M0,280H1000V${frame.down + 10}H0z`, shade(colour, 0.3)),
    ],
    fixed: {
      ridge1: ridge(-80, mix(colour, skyNow().low, 0.2), 0),
      ridge2: ridge(60, mix(colour, '#6E7FA8', 0.5), -14),
      ridge3: ridge(200, colour, 10),
    },
    furniture: {
      chimney: at(F.chimney(), 170, -90),
      chimney2: at(F.chimney({ width: 76 }), 790, 52),
      aerial: at(F.aerial(160), 640, -92),
      window: at(skylight(), 420, 176),
      ladder: strewn({ l: ['ladder', 190, 930, 190, 8] }).l as Drawing,
    },
    things: strewn({
      moonCat: ['black-cat', 74, 330, -94],
      owl: ['owl', 54, 170, -212],
      pigeon: ['dove', 44, 600, -238],
      pigeon2: ['dove', -42, 690, -238],
      cat: ['cat', -76, 560, 46],
      kitten: ['cat', 50, 620, 46],
      fish: ['fish', 46, 680, 46, -20],
      ball: ['yarn', 48, 250, 48],
      shoe: ['running-shoe', 48, 90, 48],
      weed: ['seedling', 50, 880, -90],
      star: ['star', 54, 480, -380],
      kite: ['kite', 76, 260, -330, 20],
      bowl: ['bowl-with-spoon', 50, 360, 186],
      lantern: ['red-paper-lantern', 60, 520, -120],
      sake: ['sake', 52, 480, 186],
      raccoon: ['raccoon', 66, 120, 186],
      mouse: ['mouse', 46, 740, 186],
      umbrella: ['umbrella', 84, 640, 186],
      bat: ['bat', 56, 800, -300],
      hammer: ['hammer', 54, 240, 186, 30],
      sock: ['socks', 46, 420, 46],
      frisbee: ['flying-disc', 52, 840, 186],
    }),
    lit: { window: stack(lamplight('M364,176L376,106H464L476,176z'), at(glow(150), 420, 130)) },
  }),
};

/** A lit skylight in the tiles. */
function skylight(): Drawing {
  return cel('M-56,0L-44,-70H44L56,0z', lampsBurn() ? '#FFE28A' : '#BFEBFF', {
    inside: line('M0,-80V10M-60,-34H60', '#4F8F9A', 6),
  });
}

/** A balcony from across the street: people are put behind 'rail', which stands before everybody. */
const balcony: Plan = {
  ...HOUSE,
  outdoors: 'air',
  draw: ({ frame, wall: colour, accent, leaf }) => ({
    back: [
      wall({ up: frame.up, down: 0 }, colour, 'brick'),
      fill(path`M0,0H1000V${frame.down + 10}H0z`, shade(colour, 0.1)),
      sunshine(frame, { from: 120, to: 560 }),
      fill(path`M0,90H1000V176H0z`, '#D9CFE2'),
      fill(path`M0,90H1000v26H0z`, '#5A2A78', { opacity: 0.2 }),
    ],
    furniture: {
      window: at(
        F.frontWindow({ width: 190, height: 190, colour: accent, leaf: leaf('window', 'ajar'), curtain: '#FFB9CC' }),
        240,
        -90,
      ),
      door: at(
        F.door({ width: 170, height: 320, colour: accent, glass: true, open: leaf('door') !== 'shut' }),
        620,
        96,
      ),
      cooler: at(F.airConditioner(), 890, -250),
      line: at(washingLine(330, ['#FFFFFF', C.pink, C.blue]), 300, -370),
      plantLeft: at(F.potted(tree({ size: 0.44 })), 90, 130),
      stool: at(F.stool({ colour: C.orange }), 430, 136),
    },
    things: strewn({
      bird: ['parrot', 66, 770, -180],
      cat: ['cat', 74, 240, -94],
      cactus: ['cactus', 48, 170, -94],
      tea: ['hot-beverage', 42, 430, 36],
      broom: ['broom', 140, 770, 134, 8],
      slippers: ['thong-sandal', 44, 690, 136],
      books: ['books', 48, 310, -94],
      ball: ['soccer-ball', 48, 520, 140],
      fan: ['folding-hand-fan', 48, 350, 138],
      bicycle: ['bicycle', 140, 890, 136],
      pigeon: ['dove', 44, 890, -300],
      windChime: ['wind-chime', 64, 500, -300],
      onion: ['garlic', 46, 60, -210],
      ham: ['meat-on-bone', 54, 130, -210],
      spider: ['spider', 40, 950, -420],
    }),
    front: {
      rail: at(F.rail({ colour: accent }), 500, 186),
      slab: framed(cel(path`M-20,184H1020v46H-20z`, '#D9CFE2', { shift: [0, -12] }), 0, 180, WIDTH, 54),
    },
    near: {
      flowers: at(flowerBox(), 240, 48),
      flowers2: at(flowerBox(C.yellow), 760, 48),
      quilt: at(F.sheet({ width: 170, height: 110, colour: '#FFC6D3', stripe: '#FFFFFF' }), 500, 34),
      ...strewn({ railCat: ['black-cat', 62, 930, 30], sparrow: ['bird', 40, 60, 30] }),
    },
    lights: [at(glow(210), 240, -180), at(glow(210), 620, -100)],
  }),
};

/** Flowers in a long box that hangs on a rail; origin in the middle of its upper edge. */
function flowerBox(colour: string = C.pink): Drawing {
  const heads = [-66, -34, 0, 32, 64];
  return stack(
    line(heads.map((x, i) => path`M${x},6V${-22 - (i % 2) * 10}`).join(''), '#4F9A4E', 7),
    heads.map((x, i) =>
      cel(ellipse(x, -28 - (i % 2) * 10, 15), i % 2 ? '#FFFFFF' : colour, {
        line: 3.5,
        inside: fill(ellipse(x, -28 - (i % 2) * 10, 5), C.orange),
      }),
    ),
    cel(roundRect(-92, -4, 184, 46, 7), '#C9744A'),
  );
}

const CURTAINS = ['#FFB9CC', '#FFE08A', '#BFE0F5', '#C9B3E6'];

/** A front with up to sixteen windows, four in a row (`count`, 12 when left out): 'window1' at the lower left opens, is ajar (lit) or shut (dark). People look out when put behind 'sill1' and on with cut: true, at a scale of 0.5 and feet 90 below the sill. */
const front: Plan = {
  ...HOUSE,
  draw: ({ frame, wall: colour, floor: stones, accent, count = 12, leaf, signs }) => {
    const rows = Math.ceil(count / 4);
    const spot = (i: number): [number, number] => [140 + (i % 4) * 240, 40 - Math.floor(i / 4) * 214];
    const top = 40 - rows * 214 + 10;
    const usual = (i: number) => (['ajar', 'shut', 'open', 'shut', 'shut', 'ajar'] as const)[(i * 5) % 6];
    const each = <T>(name: string, draw: (i: number) => T) =>
      Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, draw(i)]));
    return {
      back: [
        sky(frame),
        at(skyline(WIDTH, skyNow().town, 3, 1), 0, top + 60),
        cel(path`M-20,170V${top}H1020V170z`, colour, { shift: [0, 0] }),
        at(wall({ up: Math.min(frame.up + 160, 160 - top), down: 0 }, colour, 'brick'), 0, 160),
        line(Array.from({ length: rows }, (_, i) => path`M0,${76 - i * 214}H1000`).join(''), light(colour, 0.45), 10),
        at(tiledRoof(1090, 56, '#6E7FA8'), 500, top),
        at(flagstones({ down: frame.down - 160 }, stones), 0, 160),
        sunshine({ up: Math.min(-top, 500), down: 160 }, { from: 200, to: 560 }),
      ],
      furniture: {
        ...each('window', (i) =>
          at(
            F.frontWindow({ colour: accent, leaf: leaf(`window${i + 1}`, usual(i)), curtain: CURTAINS[i % 4] }),
            ...spot(i),
          ),
        ),
        ...each('sill', (i) => at(F.sill(), ...spot(i))),
      },
      things: {
        plate: at(F.shopSign(signs[0] ?? '9号楼', { width: 150 }), 500, 108),
        ...strewn({
          geranium: ['hibiscus', 48, 110, 40],
          cat: ['cat', 62, 640, 40],
          cactus: ['cactus', 44, 830, -174],
          radio: ['radio', 46, 390, -174],
          pie: ['pie', 50, 140, -174],
          parrot: ['parrot', 56, 620, -388],
          bicycle: ['bicycle', 130, 120, 220],
          scooter: ['motor-scooter', 120, 860, 224],
          dog: ['dog', 70, 330, 226],
          bench: ['chair', 90, 680, 214],
          ball: ['soccer-ball', 46, 450, 240],
        }),
      },
      lit: Object.fromEntries(
        Array.from({ length: count }, (_, i) => i)
          .filter((i) => leaf(`window${i + 1}`, usual(i)) !== 'shut')
          .map((i) => [`window${i + 1}`, lamplight(path`M${spot(i)[0] - 65},${spot(i)[1] - 136}h130v136h-130z`)]),
      ),
    };
  },
};

/** Six rooms by their left edge, foot, width and paper; no wall stands above another. */
const ROOMS: [x: number, foot: number, width: number, colour: string][] = [
  [90, -264, 350, '#FBD5DD'],
  [462, -264, 448, '#CFEAF2'],
  [90, -28, 480, '#FFE9BC'],
  [592, -28, 318, '#DDD3F3'],
  [90, 208, 300, '#CDE9C9'],
  [412, 208, 498, '#FFD9B0'],
];

/** A house cut open like a doll's house: three floors, two rooms each. Feet stand at y 230, 466 and 702 of a picture; people at a scale of 0.46. */
const cut: Plan = {
  ...HOUSE,
  outdoors: 'air',
  draw: ({ frame, wall: colour }) => {
    const { time } = setting();
    const beam = (x: number, y: number, w: number, h: number) =>
      cel(path`M${x},${y}h${w}v${h}h${-w}z`, '#EFE2D6', { line: 4 });
    return {
      back: [
        sky(frame),
        fill(path`M0,0h1000v220H0z`, skyNow().low),
        at(skyline(WIDTH, skyNow().town, 1, 1.4), 0, 210),
        fill(path`M0,205H1000V${frame.down + 10}H0z`, time === 'day' ? '#B9D9A0' : '#8FA890'),
        fill(path`M64,-500H936V232H64z`, colour),
        ROOMS.map(([x, foot, width, paper], i) =>
          at(F.cutRoom({ width, height: 212, colour: paper, dots: i % 2 === 1 }), x, foot),
        ),
        frame.up > 600 && at(tiledRoof(960, 90, '#B5634F'), 500, -480),
        beam(64, -500, 26, 732),
        beam(910, -500, 26, 732),
        [-264, -28, 208].map((y) => beam(64, y, 872, 24)),
        [
          [440, -476],
          [570, -240],
          [390, -4],
        ].map(([x = 0, y = 0]) => beam(x, y, 22, 212)),
      ],
      furniture: {
        bed: at(F.bed({ width: 190, colour: C.blue }), 214, -282),
        piano: strewn({ p: ['musical-keyboard', 96, 640, -282] }).p as Drawing,
        lamp: at(F.potted(tree({ size: 0.26 }), { width: 50 }), 850, -282),
        sofa: at(F.sofa({ width: 210, colour: C.teal }), 230, -46),
        shelf: at(F.cabinet({ width: 96, height: 110 }), 800, -46),
        stove: at(F.cabinet({ width: 110, height: 76, colour: '#6CBFA8' }), 200, 190),
        table: at(F.table({ width: 170, height: 70 }), 650, 190),
      },
      things: strewn({
        violin: ['violin', 62, 340, -282],
        cat: ['cat', 48, 540, -282],
        drum: ['drum', 58, 730, -282],
        picture: ['framed-picture', 50, 260, -380],
        television: ['television', 62, 470, -46],
        plant: ['potted-plant', 58, 380, -46],
        clock: ['mantelpiece-clock', 42, 800, -160],
        bathtub: ['bathtub', 90, 680, -46],
        duck: ['duck', 38, 690, -96],
        pot: ['pot-of-food', 52, 200, 108],
        broom: ['broom', 96, 330, 190, 10],
        soup: ['steaming-bowl', 42, 620, 114],
        tea: ['fluent:teapot', 40, 690, 114],
        dog: ['dog', 52, 500, 190],
        bicycle: ['bicycle', 96, 836, 190],
        fish: ['fish', 40, 562, 190, -20],
        mouse: ['mouse', 38, 260, 190],
        pigeon: ['dove', 42, 30, 228],
        crow: ['black-bird', 42, 970, 228],
      }),
      lights: ROOMS.filter((_, i) => i !== 3).map(([x, foot, width]) =>
        lamplight(path`M${x},${foot}v-212h${width}v212z`),
      ),
    };
  },
};

/** 'rooftop.flat', '.tiles', '.balcony'; 'facade.front' and 'facade.cut'. */
export const rooftop = {
  'rooftop.flat': flat,
  'rooftop.tiles': tiles,
  'rooftop.balcony': balcony,
  'facade.front': front,
  'facade.cut': cut,
};
