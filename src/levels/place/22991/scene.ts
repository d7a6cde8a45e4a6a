import {
  actor,
  lastScene,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** They speak over rack and board, so that one sees what has just been hung there. */
const ABOVE = 545;

/** One bed, seen from its foot: who sleeps by day is in its left half. */
export default placeScene({
  id: -22991,
  level,
  texts,
  places: {
    16: { at: [264, 262, 2], as: 'rack' },
    13: [214, 300, 3],
    21: [272, 296, 3],
    14: [326, 288, 3],
    20: [426, 166, 2],
    18: { at: [238, 466, 2], scale: 0.76, as: 'back18' },
    19: { at: [186, 474, 3], scale: 0.8, as: 'back19' },
    15: { at: [360, 634, 12], as: 'soles' },
    37: [734, 286, 2],
    33: { at: [734, 284, 4], as: 'wool33' },
    34: [680, 262, 3],
    35: { at: [786, 266, 3], as: 'back35' },
    42: [734, 326, 3],
    39: { at: [794, 650, 2], as: 'back39' },
    41: { at: [776, 468, 2], as: 'back41' },
  },
  owners: {
    node_1: { figure: 'shou', at: [392, 692, 5], bubble: ABOVE, wears: [12, 17], side: [0, 500] },
    node_2: { figure: 'an', at: [608, 692, 5], bubble: ABOVE, wears: [36, 38, 40], side: [500, 1000] },
  },
  scenery: [
    standing('dim', spot(0, 0), { z: 1, active: false }),
    // Only seen in hand.
    ...[12, 15, 18, 19, 33, 35, 36, 39, 40, 41].map((id) =>
      sprite(`back${id}=back${id}`, { at: spot(500, 400), active: false }),
    ),
  ],
  front: [standing('sunbeam', spot(0, 0), { z: 4 }), standing('quilt', spot(0, 0), { z: 10 })],
  innocent: [thing('cat', spot(500, 658), { scale: 0.82, z: 11 })],
  above: [
    lastScene(
      'noon',
      sprite('cat=napper', { at: screenSpot(350, 900), scale: 1.2 }),
      actor('found', screenSpot(630, 1330), { scale: 1.24 }),
    ),
  ],
});
