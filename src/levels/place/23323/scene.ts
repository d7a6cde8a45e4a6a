/*
 * Turns ten pairs of ids into mirrored places on either side of x = 500, two pairs to a row, and
 * hands them to placeScene with the till, the owners and the closing picture. Rows further down
 * the list lie lower and are drawn larger. The owners' side ranges split at the same middle line,
 * so moving it means changing both.
 */
import {
  actor,
  lastScene,
  type Place,
  placeScene,
  screenSpot,
  spot,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** From the far end of the belt to the near one: what was wanted, and its twin across the bar. */
const PAIRS: readonly (readonly [hers: number, his: number])[] = [
  [17, 8],
  [12, 6],
  [11, 5],
  [16, 10],
  [18, 7],
  [13, 4],
  [15, 9],
  [14, 2],
  [19, 3],
  [20, 1],
];
const ROWS: readonly (readonly [y: number, scale: number])[] = [
  [402, 0.8],
  [452, 0.88],
  [508, 0.96],
  [576, 1.05],
  [664, 1.15],
];
const places = Object.fromEntries(
  PAIRS.flatMap(([hers, his], i) => {
    const [y, scale] = ROWS[i >> 1] ?? [0, 1];
    // An even i is the inner pair of its row, an odd one the outer. For i = 9 the row is [664,
    // 1.15], so x is 163.3 and ids 20 and 1 land at 336.7 and 663.3.
    const x = (i % 2 ? 142 : 50) * scale;
    return [
      [hers, { at: [500 - x, y, 3 + i], scale }],
      [his, { at: [500 + x, y, 3 + i], scale, ...(his === 1 && { as: 'dog', acts: true }) }],
    ] satisfies [number, Place][];
  }),
);

export default placeScene({
  id: -23323,
  level,
  texts,
  places,
  scenery: [standing('till', spot(500, 350), { z: 1 })],
  innocent: [standing('sweets', spot(616, 264), { z: 1 }), thing('sack', spot(388, 236), { z: 1 })],
  owners: {
    node_3: { figure: 'cashier', at: [500, 350, 0], scale: 0.66, side: [499, 501] },
    node_1: { figure: 'grandma', at: [232, 706], scale: 0.8, side: [0, 499] },
    node_2: { figure: 'grandpa', at: [770, 706], scale: 0.8, side: [501, 1000] },
  },
  above: [
    lastScene(
      'mops',
      actor('proud', screenSpot(742, 1220), { scale: 1.25 }),
      actor('wags', screenSpot(286, 1310)),
      standing('stick', screenSpot(0, 0)),
      actor('sweeps', screenSpot(540, 1330), { scale: 1.6 }),
    ),
  ],
});
