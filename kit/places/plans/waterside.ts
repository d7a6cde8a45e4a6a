/** Open water with something to stand on: a lake with a pier, the sea at a quay, a stone bridge. Whoever is put behind 'water' stands in it to the waist. */
import { at, C, cel, type Drawing, ellipse, fill, framed, light, mix, path, stack } from '../../draw/index.ts';
import { cottage, signpost } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import { bank, GREEN, openWater, SHORE, wading } from './openWater.ts';
import type { Plan } from './plan.ts';
import { pond, river } from './stillWaters.ts';
import { strewn } from './strewn.ts';

/** A lake among hills: a wooden pier to stand on, a pavilion in the distance. */
const lake: Plan = {
  ...GREEN,
  floor: '#8CCB6A',
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -210],
          [180, -330],
          [420, -200],
          [640, -350],
          [1020, -190],
        ],
        -60,
        mix('#7FA8D0', skyNow().low, 0.45),
      ),
      hill(
        [
          [-20, -130],
          [300, -200],
          [600, -120],
          [860, -190],
          [1020, -140],
        ],
        SHORE.far + 10,
        mix(far, '#5FB89A', 0.5),
      ),
      openWater('#4AA9DE'),
      at(F.pavilion({ width: 190 }), 250, SHORE.far + 8),
      at(skylineIsland(), 250, SHORE.far + 12),
    ],
    fixed: { water: wading('#4AA9DE'), bank: bank(frame, grass) },
    furniture: {
      pier: at(F.pier({ width: 400, length: 150 }), 560, 176),
      boat: at(F.rowingBoat({ colour: C.blue }), 836, 34),
      tree: at(tree({ size: 1.35, colour: '#F2A25A' }), 90, 176),
      bench: at(F.bench({ width: 210 }), 236, 212),
      reeds: at(F.reeds(5), 330, 138),
      sign: at(signpost('水深', C.blue), 940, 206),
    },
    things: strewn({
      pedalo: ['duck', 90, 400, 8],
      gull: ['dove', 46, 520, -250],
      balloon: ['balloon', 80, 760, -280],
      rod: ['fishing-pole', 130, 640, 110],
      bucket: ['bucket', 58, 500, 120],
      fishInBucket: ['fish', 44, 500, 66, -70],
      thermos: ['lotion-bottle', 48, 440, 150],
      cat: ['cat', 74, 590, 166],
      hat: ['top-hat', 54, 236, 160],
      newspaper: ['rolled-up-newspaper', 46, 290, 162],
      leaf: ['maple-leaf', 44, 150, 224],
      leaf2: ['maple-leaf', 40, 50, 232, 40],
      acorn: ['chestnut', 38, 366, 226],
      boot: ['hiking-boot', 52, 400, 70, -60],
      bottle: ['bottle-with-popping-cork', 52, 800, 220, 70],
      anchor: ['anchor', 66, 700, 226],
      otter: ['otter', 66, 316, 40],
      ladybird: ['lady-beetle', 38, 440, 240],
      swan: ['swan', -84, 690, 40],
    }),
    lights: [at(glow(120), 250, -150)],
  }),
};

function skylineIsland(): Drawing {
  return stack(fill(ellipse(0, 0, 150, 13), '#6CAF6A'), fill(ellipse(0, 10, 150, 9), '#FFFFFF', { opacity: 0.35 }));
}

/** A quay at the sea: lighthouse, bollards, ships on the horizon. */
const sea: Plan = {
  ...GREEN,
  floor: '#C9BFD6',
  draw: ({ frame, floor: stone }) => ({
    back: [
      sky(frame),
      openWater('#2FA6D6', -140),
      at(headland(), 850, -134),
      at(F.lighthouse({ height: 250 }), 880, -160),
    ],
    fixed: {
      water: wading('#2FA6D6'),
      quay: framed(
        stack(
          at(floor({ up: 0, down: frame.down - SHORE.near + 10 }, stone, 'tile', false), 0, SHORE.near),
          cel(path`M-20,${SHORE.near - 14}h1040v26h-1040z`, light(stone, 0.4), { shift: [0, -8] }),
        ),
        0,
        SHORE.near - 18,
        WIDTH,
        frame.down - SHORE.near + 18,
      ),
    },
    furniture: {
      bollard1: at(F.bollard(), 250, 168),
      bollard2: at(F.bollard(), 750, 168),
      boat: at(F.rowingBoat({ colour: C.yellow, width: 280 }), 190, 44),
      crates: at(F.carton({ width: 130, height: 84 }), 920, 186),
      bench: at(F.bench({ width: 220 }), 90, 214),
      sign: at(signpost('轮渡', C.teal), 580, 226),
    },
    things: strewn({
      ferry: ['ferry', 120, 420, -96],
      sailboat: ['sailboat', 70, 640, -112],
      whale: ['spouting-whale', 90, 720, 20],
      gull: ['dove', 48, 300, -280],
      gull2: ['dove', -48, 520, -330],
      gullOnPost: ['dove', 50, 250, 104],
      octopus: ['octopus', 60, 500, 62],
      buoy: ['ring-buoy', 64, 680, 176],
      crab: ['crab', 52, 430, 200],
      lobster: ['lobster', 62, 920, 104],
      anchor: ['anchor', 84, 830, 230],
      rod: ['fishing-pole', 130, 360, 156],
      cat: ['cat', -76, 470, 160],
      fish: ['fish', 50, 650, 236, -12],
      shell: ['spiral-shell', 46, 520, 236],
      suitcase: ['luggage', 84, 196, 232],
      hat: ['top-hat', 52, 90, 164],
      message: ['love-letter', 42, 380, 64, 20],
      telescope: ['telescope', 92, 760, 236],
      chips: ['french-fries', 50, 290, 236],
    }),
    lights: [lampsBurn() && at(glow(130), 880, -380)],
  }),
};

function headland(): Drawing {
  return cel('M-170,10Q-120,-30 -40,-34Q60,-50 170,-30V10z', '#8FBF7A', { line: 3.5 });
}

/** A stone bridge over a canal: people stand on its back, boats pass below. Feet on the top of the arch: y 312 in a picture. */
const bridge: Plan = {
  ...GREEN,
  draw: ({ frame, floor: grass }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.3), 5, 0.9), 0, -150),
      [60, 190, 820, 950].map((x, i) =>
        at(
          cottage({ width: 170, height: 150 + (i % 2) * 40, colour: '#FFF9F0', roof: i % 2 ? '#6E7FA8' : '#5F6E98' }),
          x,
          SHORE.far,
        ),
      ),
      at(tree({ size: 0.8, colour: '#F58FB4' }), 330, SHORE.far + 4),
      at(tree({ size: 0.7, colour: '#F2A9C4' }), 690, SHORE.far + 4),
      openWater('#4DB4BE'),
    ],
    fixed: {
      bridge: at(F.stoneBridge({ width: 860, height: 210 }), 500, 20),
      water: wading('#4DB4BE', 12),
      bank: bank(frame, grass),
    },
    furniture: {
      boat: at(F.rowingBoat({ roof: true, width: 220, colour: '#8A5A3C' }), 500, 62),
      willow: at(F.willow({ height: 420 }), 70, 170),
      reeds: at(F.reeds(5), 300, 136),
      lamp: at(F.bollard(), 880, 176),
    },
    things: strewn({
      cat: ['cat', 70, 500, -188],
      bicycle: ['bicycle', 100, 640, -172],
      pigeon: ['dove', 44, 366, -208],
      lantern: ['red-paper-lantern', 60, 400, -60],
      duck: ['duck', 62, 730, 62],
      duck2: ['baby-chick', 40, 790, 66],
      swan: ['swan', 80, 250, 60],
      carp: ['tropical-fish', 48, 350, 92],
      umbrella: ['umbrella', 92, 660, 200],
      fan: ['folding-hand-fan', 52, 580, 226],
      basket: ['basket', 70, 420, 206],
      lotus: ['lotus', 54, 880, 70],
      flute: ['flute', 70, 770, 230, 20],
      frog: ['frog', 46, 220, 226],
      snail: ['snail', 42, 500, 238],
      blossom: ['cherry-blossom', 42, 330, 214],
      blossom2: ['cherry-blossom', 38, 700, 150],
      tea: ['fluent:teapot', 54, 930, 222],
      hat: ['womans-hat', 56, 140, 232],
      mouse: ['mouse', 46, 850, 234],
    }),
    lights: [at(glow(120), 820, -170), at(glow(110, '#FF9B5C'), 500, -20)],
  }),
};

/** Five waters: 'waterside.river', '.pond', '.lake', '.sea', '.bridge'. */
export const waterside = {
  'waterside.river': river,
  'waterside.pond': pond,
  'waterside.lake': lake,
  'waterside.sea': sea,
  'waterside.bridge': bridge,
};
