/** A zoo, and the great red gate. */
import { at, cel, framed, mix, stack } from '../../draw/index.ts';
import { lantern, streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { earth, flagstones, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { boatOf, dragon, ferry, pirate } from './boats.ts';
import { circus, funfair } from './fair.ts';
import { LAND } from './fields.ts';
import { sky } from './nature.ts';
import { on, type Plan } from './plan.ts';
import { strewn } from './strewn.ts';

/** A row of three enclosures, 'home1' to 'home3', each with a door of its own shape; `goods` live in them, `signs` name them. */
const zoo: Plan = {
  ...LAND,
  floor: '#E9D3A8',
  // Sky, hill, trees and ground are listed from far to near, since a later part covers an earlier
  // one. Each lamp glow in lights is placed by hand, 56 to the right of its lamp's foot: 318 gives
  // 374 and 650 gives 706. A lamp that moves has to take its glow along.
  draw: ({ frame, wall: green, floor: way, goods, signs, leaf }) => {
    // The fallback is all or nothing: a single entry in goods replaces the whole trio. Positions
    // count, so with empty goods the lion lives in home1, the panda in home2 and the elephant in
    // home3. Entries after the third are not drawn.
    const live = goods.length ? goods : ['lion', 'panda', 'elephant'].map((name) => on(name, 130));
    // Unlike the animals, the names fall back one by one: with a single sign, home1 bears it while
    // home2 and home3 keep the second and third name from here.
    const names = ['懒得吼', '刚吃完', '在想事'];
    // The index ties the parallel lists together: i = 1 gives home2 at x 500, with the 'house'
    // shape, the second colour, live[1] and signs[1] or names[1]. A fourth x would need a fourth
    // entry in the lists of shapes, colours and names. The key and the name asked of leaf must
    // stay the same text, or a door would no longer follow its own piece. The enclosures are
    // spread first, so the lamps and the bench stand before them.
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -180],
            [300, -240],
            [680, -170],
            [1020, -230],
          ],
          20,
          mix(green, skyNow().low, 0.3),
        ),
        [60, 340, 660, 940].map((x, i) =>
          at(tree({ size: 1 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, 0),
        ),
        earth(frame, way),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
      ],
      furniture: {
        ...Object.fromEntries(
          [170, 500, 830].map((x, i) => [
            `home${i + 1}`,
            at(
              F.enclosure(live[i], {
                shape: (['round', 'house', 'square'] as const)[i],
                colour: ['#F0CE7A', '#8FCB6E', '#9FCBD9'][i],
                text: signs[i] ?? names[i],
                leaf: leaf(`home${i + 1}`),
              }),
              x,
              60,
            ),
          ]),
        ),
        lampLeft: at(streetLamp({ on: lampsBurn() }), 318, 90),
        lampRight: at(streetLamp({ on: lampsBurn() }), 650, 90),
        bench: at(F.bench({ width: 200 }), 500, 180),
      },
      things: strewn({
        keeper: ['bucket', 62, 330, 150],
        fish: ['fish', 48, 330, 100, -60],
        peanuts: ['peanuts', 46, 250, 190],
        flamingo: ['flamingo', 96, 930, 190],
        penguin: ['penguin', 74, 60, 200],
        penguin2: ['penguin', 60, 120, 216],
        monkey: ['monkey', 66, 670, -256],
        parrot: ['parrot', 56, 500, -196],
        camera: ['camera', 48, 460, 128],
        banana: ['banana', 46, 560, 128],
        icecream: ['soft-ice-cream', 44, 640, 206],
        map: ['world-map', 54, 400, 222],
        balloon: ['balloon', 76, 760, 130],
        shoe: ['running-shoe', 44, 720, 226],
        tortoise: ['turtle', 70, 820, 222],
        hat: ['womans-hat', 52, 200, 232],
        key: ['old-key', 44, 580, 232, 30],
        hedgehog: ['hedgehog', 50, 300, 236],
        cat: ['cat', 66, 880, 140],
        snail: ['snail', 40, 490, 240],
      }),
      lights: [at(glow(160), 374, -220), at(glow(160), 706, -220)],
    };
  },
};

/** The great red gate (opens: 'gate'), straight from the front; `goods` are the two picture guards on its doors, stone lions sit beside it. */
const redGate: Plan = {
  ...LAND,
  wall: '#E9C9C0',
  floor: '#C3BBCF',
  accent: '#D0413C',
  // Both trees have their feet at -230 and -240, behind a wall that rises to 320 and is painted
  // after them, so their lower parts are hidden. The coping covers -318 to -286, near the wall's
  // top, and its frame from -324 to -280 leaves 6 units above and below. Lions and lanterns mirror
  // each other about the gate at x 500: 176 and 824, 262 and 738. The glows hang 40 below the
  // lanterns' origins and must move with them.
  draw: ({ frame, wall: colour, floor: stones, accent, leaf, goods, signs }) => ({
    back: [
      sky(frame),
      at(tree({ size: 1.3, colour: '#58B85C' }), 110, -230),
      at(tree({ size: 1.2 }), 900, -240),
      wall({ up: 320, down: 0 }, colour, 'brick'),
      framed(stack(cel('M-20,-318H1020V-286H-20z', '#5F8F7A', { shift: [0, -8] })), 0, -324, WIDTH, 44),
      flagstones(frame, stones),
      sunshine({ up: 300, down: frame.down }),
    ],
    furniture: {
      gate: at(F.redGate({ leaf: leaf('gate'), colour: accent, text: signs[0] ?? '平安', guards: goods }), 500, 40),
      lionLeft: at(F.stoneLion(), 176, 96),
      lionRight: at(F.stoneLion(), 824, 96, { flip: true }),
      lanternLeft: at(lantern({ size: 72, label: '福' }), 262, -270),
      lanternRight: at(lantern({ size: 72, label: '福' }), 738, -270),
    },
    things: strewn({
      cat: ['cat', 70, 330, -322],
      crow: ['black-bird', 44, 690, -322],
      sparrow: ['bird', 40, 176, -158],
      broom: ['broom', 150, 940, 84, 8],
      drum: ['long-drum', 84, 60, 96],
      cabbage: ['leafy-green', 54, 300, 110],
      scroll: ['scroll', 60, 380, 160, 10],
      firecracker: ['firecracker', 60, 620, 160],
      envelope: ['red-envelope', 46, 560, 196, -10],
      umbrella: ['closed-umbrella', 90, 680, 116, 8],
      shoe: ['mans-shoe', 48, 440, 206],
      dog: ['dog', 76, 280, 216],
      bone: ['bone', 44, 350, 232, 20],
      mooncake: ['moon-cake', 46, 490, 232],
      ball: ['yarn', 46, 760, 206],
      tangerine: ['tangerine', 40, 640, 234],
      rooster: ['rooster', -76, 880, 216],
      stool: ['chair', 96, 90, 220],
      tea: ['fluent:teapot', 48, 180, 226],
      mouse: ['mouse', 42, 720, 238],
      snail: ['snail', 40, 420, 240],
    }),
    lights: [at(glow(190, '#FF9B5C'), 262, -230), at(glow(190, '#FF9B5C'), 738, -230)],
  }),
};

/** 'boat.ferry', '.dragon', '.pirate'; 'fair.funfair', 'fair.circus'; 'zoo'; 'redGate'. */
export const outings = {
  'boat.ferry': boatOf(ferry),
  'boat.dragon': boatOf(dragon),
  'boat.pirate': boatOf(pirate),
  'fair.funfair': funfair,
  'fair.circus': circus,
  zoo,
  redGate,
};
