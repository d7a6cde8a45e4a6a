/*
 * Sets the duel on the mountain: the pile on his back is built from STACK, one place for each
 * pack, and the same list counts out the hidden loads that land on the ground later. The packs
 * come before the rope and the creel, which lie over them. The last scene stands above everything
 * and has its own figures.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What he carries, from the top of the pile down. */
const STACK = [
  [0, -176],
  [-46, -122],
  [48, -122],
  [-84, -64],
  [0, -70],
  [84, -64],
  [-104, -2],
  [102, -2],
  [-60, -10],
] as const;

/**
 * STACK is squeezed to 0.86 across and stretched to 1.08 down around 684, 450, so pack1 sits at
 * about 684, 260. The loads fill rows of three from the bottom up: load5 goes to 564, 718.
 */
export default duelScene({
  id: 3056,
  level,
  texts,
  things: [
    ...STACK.map(([x, y], i) =>
      sprite(`pack${i + 1}=pack${i + 1}`, { at: spot(684 + x * 0.86, 450 + y * 1.08), ownOrigin: true, scale: 1.12 }),
    ),
    standing('rope', spot(684, 452), { scale: 1.26 }),
    // They stand in it, not on its rim.
    standing('creel', spot(684, 446), { scale: 0.72 }),
  ],
  people: {
    node_gf: { at: spot(508, 632), scale: 0.72 },
    node_lvcha: { at: spot(306, 736) },
    node_bf: { at: spot(684, 742), scale: 0.94 },
  },
  above: [
    lastScene(
      'downhill',
      actor('struggles', screenSpot(756, 1300), { scale: 1.05 }),
      standing('freight', screenSpot(420, 792), { scale: 1.02 }),
      actor('carries', screenSpot(420, 1330), { scale: 1.3 }),
      standing('straps', screenSpot(420, 1020)),
    ),
  ],
  front: [
    ...STACK.map((_, i) =>
      sprite(`load${i + 1}=load${i + 1}`, {
        at: spot(520 + (i % 3) * 44, 764 - Math.floor(i / 3) * 46),
        ownOrigin: true,
        active: false,
      }),
    ),
    sprite('empty=empty1', { at: spot(412, 690) }),
    sprite('empty=empty2', { at: spot(452, 712), angle: 84 }),
    sprite('empty=empty3', { at: spot(404, 738), angle: -78 }),
    sprite('coin=coin', { at: spot(476, 676), active: false }),
    sprite('lizard=lizard', { at: spot(354, 536), scale: 0.76, active: false }),
    sprite('cap=cap', { active: false }),
  ],
});
