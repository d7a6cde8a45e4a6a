/** High above the town: a flat roof, the ridges of old roofs, a balcony. */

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
import { washingLine } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow, lamplight, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { HOUSE, sky } from './shared.ts';

/** A flat roof with a water tank, lines and a door to the stairs (opens: 'door'); the town lies below the low wall. */
const flat: Plan = {
  ...HOUSE,
  // The paler, larger skyline is painted before the darker one to look farther off. The low wall
  // comes last in `back`, over skyline and floor edge; wall and coping reach from y -82 to 8 and
  // fit in the frame box from -86 to 10, so a higher wall needs a bigger box. Several pieces
  // belong together only by their numbers: `washing` hangs on `line` at the same x 440, and
  // `catTank` shares x 130 with `tank`. Move one and the other must follow.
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
  // Height of the tiled slope. Joints, lower caps and frame box all derive from it, but the three
  // ridges in `tiles` are 140 apart and count on it being larger than that; with less, a strip of
  // background would show between two roofs.
  const face = 150;
  // Joints are 38 apart and fan out downwards: the middle one, i = 14, is upright, while the
  // outermost lean 22.4 units to the left and right. `shift` staggers the joints from roof to
  // roof. Without it they run from x -30 to 1034, which leaves enough overhang for the shifts of
  // -14 and 10 to still cover 0 to 1000.
  const rows = Array.from({ length: 29 }, (_, i) => path`M${i * 38 - 30 + shift},${y}l${(i - 14) * 1.6},${face}`).join(
    '',
  );
  // The rounded tile ends sit on the lower edge, 18 units right of the upper end of their joint,
  // so nearly midway between two joints. They use the same pitch and `shift`; change these in both
  // places or the ends drift away from the rows.
  const caps = Array.from({ length: 29 }, (_, i) => ellipse(i * 38 - 12 + shift, y + face, 16, 12)).join('');
  // The ridge bar comes last, because it covers the upper ends of the joints. The box spans y - 20
  // to y + 170, which takes in the bar from y - 16 and the caps down to y + 162.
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
  // Ridges at -80, 60 and 200 overlap by 10 units each, and the fill from y 280 backs the lowest
  // roof and what lies under it. Things on a ridge stand 14 above its y, at -94, 46 and 186, just
  // inside the upper edge of the bar. The light under `lit` bears the same name as the furniture
  // it belongs to and repeats the skylight's outline in picture coordinates: the corner -56, 0
  // placed at 420, 176 is 364, 176. Moving or reshaping the window means redoing that path.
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
  // The origin is the middle of the lower edge. The pane colour is chosen at each drawing, warm
  // when lamps burn. The glazing bars are longer than the pane, so they meet its outline on all
  // sides. The `lit` path in `tiles` copies these corners.
  return cel('M-56,0L-44,-70H44L56,0z', lampsBurn() ? '#FFE28A' : '#BFEBFF', {
    inside: line('M0,-80V10M-60,-34H60', '#4F8F9A', 6),
  });
}

/** A balcony from across the street: people are put behind 'rail', which stands before everybody. */
const balcony: Plan = {
  ...HOUSE,
  outdoors: 'air',
  // Depth is split over groups: door, window and things belong to the balcony, `front` holds the
  // rail and slab, and `near` holds what hangs over or sits on the rail, which is why the cat and
  // sparrow there are kept apart from `things`. The door counts as open in any state but 'shut',
  // whereas the window passes its state on and names 'ajar' as second argument. Cat, cactus and
  // books stand at y -94, 4 above the window's own y and within its width, so they must move along
  // with it.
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
  // Stem positions, shared by stems and heads. Odd places grow 10 units higher and bloom white,
  // even ones take `colour`, which makes three coloured and two white flowers. For i = 1 the stem
  // ends at -32 and the head is centred at -38.
  const heads = [-66, -34, 0, 32, 64];
  // Heads hide the tips of the stems, and the box, drawn last, hides their lower ends: stems reach
  // down to y 6, while the box begins at -4. Drawn earlier, the box would show stems across its
  // front.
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

/**
 * The plans are constants made on import, yet sky, lamps and leaf states are read within each
 * `draw`, so one plan can give different pictures.
 */
export default { 'rooftop.flat': flat, 'rooftop.tiles': tiles, 'rooftop.balcony': balcony };
