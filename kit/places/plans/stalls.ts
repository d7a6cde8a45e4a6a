/** Where one eats and shops under the open sky: a cook's stall with stools, a row of market stalls. */

import { at, C, type Drawing, mix, stack } from '../../draw/index.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { LANE, laneWall, sky } from './shared.ts';

/** One stall with pots and steam; who cooks is put behind 'counter', guests sit on the stools before it. The sign is `signs[0]`. */
const food: Plan = {
  ...LANE,
  outdoors: 'ground',
  // Heights depend on what carries a thing. The counter's goods stand at about -70, and a table 84
  // high at y 170 has its top at 86, so the soup and beer on it are at 88; the right table lies 6
  // lower, and so do its noodles. In the pot the steam is stacked first and rises from behind the
  // rim. The lanterns at x 150 and 850 have their glows 30 below them, so each pair must be moved
  // together.
  draw: ({ frame, wall: colour, floor: stones, accent, signs }) => ({
    back: laneWall(frame, mix(colour, accent, 0.06), stones, 330),
    furniture: {
      branch: at(F.persimmonBranch(4), 1000, -380),
      roof: at(F.stallRoof({ colour: C.red }), 500, 60),
      counter: at(F.cookStall({ sign: signs[0] ?? '小馄饨' }), 500, 78),
      steamers: at(F.steamers(), 320, -70),
      pot: at(stack(at(F.vapour(90), 0, -70), on('pot-of-food', 120)), 640, -66),
      stool1: at(F.stool({ colour: C.teal }), 350, 190),
      stool2: at(F.stool({ colour: C.yellow }), 500, 196),
      stool3: at(F.stool({ colour: C.teal }), 650, 190),
      tableLeft: at(F.table({ width: 170, height: 84 }), 110, 170),
      tableRight: at(F.table({ width: 170, height: 84 }), 896, 176),
    },
    things: {
      lantern: at(lantern({ size: 56, label: '面' }), 150, -250),
      lantern2: at(lantern({ size: 56, label: '香' }), 850, -250),
      ...strewn({
        bowls: ['steaming-bowl', 52, 460, -72],
        dumplings: ['dumpling', 46, 540, -72],
        chopsticks: ['chopsticks', 46, 728, -72],
        soup: ['steaming-bowl', 56, 90, 88],
        beer: ['beer-mug', 46, 150, 88],
        noodles: ['spaghetti', 52, 880, 94],
        cat: ['cat', 74, 240, 212],
        fish: ['fish', 48, 300, 230, -10],
        dog: ['dog', -80, 770, 226],
        gas: ['oil-drum', 74, 830, 70],
        cabbage: ['leafy-green', 60, 180, 60],
        chilli: ['hot-pepper', 52, 950, 232],
        tricycle: ['bicycle', 150, 50, 60],
        radio: ['radio', 50, 940, 94],
        mouse: ['mouse', 44, 580, 232],
        cheese: ['dumpling', 38, 520, 238],
        moth: ['butterfly', 40, 560, -220],
        receipt: ['receipt', 44, 430, 230, 14],
        ladle: ['spoon', 54, 396, -74],
        snail: ['snail', 40, 690, 238],
      }),
    },
    lights: [
      at(glow(460, '#FFC470'), 500, -40),
      at(glow(110, '#FF9B5C'), 150, -220),
      at(glow(110, '#FF9B5C'), 850, -220),
    ],
  }),
};

/**
 * Wares for stall i when the caller gives no goods. Each row belongs to the entry of STALLS with
 * the same index, so both lists must keep the same order: the first row lies on the stall with
 * ice.
 */
const GOODS = [
  ['fish', 'lobster', 'crab', 'shrimp', 'squid', 'oyster'],
  ['tomato', 'carrot', 'leafy-green', 'eggplant', 'ear-of-corn', 'potato'],
  ['red-apple', 'grapes', 'watermelon', 'pineapple', 'peach', 'banana'],
  ['cut-of-meat', 'poultry-leg', 'egg', 'cheese-wedge', 'garlic', 'onion'],
];

/**
 * Default looks by position. A sign from the caller replaces the one here, while colour and ice
 * remain. A stall past the fourth finds no entry, and the spread then simply adds nothing.
 */
const STALLS = [
  { colour: C.blue, sign: '刚游来的', ice: true },
  { colour: C.green, sign: '自家地里' },
  { colour: C.orange, sign: '不甜找他' },
  { colour: C.red, sign: '肉' },
];

/** A row of two to four stalls (`count`), 'stall1' and on; sellers are put behind them. `goods` are shared out among them, `signs` are their prices. */
const market: Plan = {
  ...LANE,
  outdoors: 'ground',
  // Stalls and their glows are built by two loops that must agree on key and x, since 'stall1' in
  // lit belongs to 'stall1' in furniture.
  draw: ({ frame, floor: stones, signs, goods, count = 3 }) => {
    // The share of the width for one stall, whose centre is at (i + 0.5) * step: with three stalls
    // at one sixth, one half and five sixths. A stall is at least 26 narrower than its share, so
    // neighbours don't touch.
    const step = WIDTH / count;
    // Rounded up so that no ware is lost: seven goods on three stalls give 3, 3 and 1. Four goods
    // give 2, 2 and none.
    const each = Math.ceil(goods.length / count);
    // The default wares appear just when the caller gives no goods at all. A stall that runs out
    // during sharing stays empty and isn't filled up from GOODS.
    const wares = (i: number) =>
      goods.length ? goods.slice(i * each, (i + 1) * each) : (GOODS[i] ?? []).map((name) => on(name, 52));
    // In back the paving comes after the trees and the sunlight after the paving it falls on. In
    // the options of a stall, sign and goods follow the spread of STALLS[i], because the later key
    // wins and the caller's sign would otherwise be lost. strewn returns a record, so the single
    // scale is taken out again by its key s. Blowfish and onion share their x with the tub and the
    // basket and must move with them.
    return {
      back: [
        sky(frame),
        at(skyline(WIDTH, skyNow().town, 3, 1.5), 0, -60),
        [90, 500, 920].map((x, i) => at(tree({ size: 1, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, -20)),
        flagstones(frame, mix(stones, '#8FB6D9', 0.3)),
        sunshine({ up: 0, down: frame.down }),
      ],
      furniture: {
        ...Object.fromEntries(
          Array.from({ length: count }, (_, i) => [
            `stall${i + 1}`,
            at(
              F.marketStall({
                width: Math.min(330, step - 26),
                ...STALLS[i],
                sign: signs[i] ?? STALLS[i]?.sign,
                goods: wares(i),
              }),
              (i + 0.5) * step,
              76,
            ),
          ]),
        ),
        tub: at(F.barrel({ width: 96, colour: C.blue, water: true }), 66, 196),
        scale: strewn({ s: ['balance-scale', 90, 930, 190] }).s as Drawing,
      },
      things: strewn({
        fishTub: ['blowfish', 52, 66, 84],
        basket: ['basket', 84, 220, 186],
        onion: ['onion', 42, 220, 130],
        cat: ['cat', -78, 330, 190],
        herring: ['fish', 50, 410, 214, -14],
        bags: ['shopping-bags', 76, 520, 196],
        leek: ['leafy-green', 54, 470, 228],
        hen: ['chicken', 72, 640, 190],
        egg: ['egg', 36, 690, 206],
        egg2: ['egg', 36, 720, 222],
        crabEscapes: ['crab', 50, 790, 232],
        scooter: ['kick-scooter', 96, 850, 196],
        sparrow: ['bird', 42, 360, -268],
        purse: ['purse', 44, 600, 236],
        coin: ['coin', 38, 300, 236],
        umbrella: ['umbrella', 84, 160, 232],
        snail: ['snail', 40, 900, 238],
        abacus: ['abacus', 56, 720, 130],
        melon: ['melon', 52, 140, 160],
        mouse: ['mouse', 44, 560, 130],
      }),
      lit: Object.fromEntries(
        Array.from({ length: count }, (_, i) => [`stall${i + 1}`, at(glow(190, '#FFC470'), (i + 0.5) * step, -80)]),
      ),
    };
  },
};

/**
 * The keys are the way to reach these two plans, as neither is exported by name.
 */
export default { 'stalls.food': food, 'stalls.market': market };
