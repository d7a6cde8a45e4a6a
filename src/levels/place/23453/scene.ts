/*
 * Sets four owners before a wardrobe and gives a place to those things that none of them wears.
 * The shadows stand at the SHADOWS positions in the order 4, 3, 1, 2, so at the start no shadow is
 * behind its own man. The runs in index.ts compare a shadow's x with those same positions, so both
 * have to go on using the one list. What is inactive here waits for the things 40 and 41.
 */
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
import level, { SHADOWS } from './index.ts';
import texts from './texts.ts';

/**
 * The right leaf starts 16 to the left of this point, and eighteen things given each move it by
 * -1.8, which makes 32.4 in the end.
 */
const HOME = spot(718, 672);

export default placeScene({
  id: -23453,
  level,
  texts,
  places: {
    26: [236, 694, 3],
    27: [300, 698, 3],
    40: [352, 700, 3],
    32: [440, 650, 3],
    34: [506, 692, 3],
    35: [440, 626, 3],
    38: [390, 112, 0],
    39: [574, 690, 3],
  },
  owners: {
    node_1: { figure: 'nuo', at: [262, 652], scale: 0.64, wears: [24, 25, 28], bubble: 494 },
    node_2: { figure: 'hao', at: [350, 690], scale: 0.64, wears: [29, 30, 31], bubble: 532 },
    node_3: { figure: 'shi', at: [440, 664], scale: 0.64, wears: [33, 36], side: [395, 486], bubble: 506 },
    node_4: { figure: 'an', at: [530, 694], scale: 0.64, wears: [37, 41], bubble: 536 },
  },
  scenery: [
    // Each has run to hide behind somebody else.
    ...[4, 3, 1, 2].map((man, i) => standing(`shade${man}`, spot(SHADOWS[i] ?? 0, 450), { scale: 0.56, z: 0 })),
    standing('shadow=40b', spot(392, 520), { active: false, z: 0 }),
    standing('wardrobe', HOME, { z: 0 }),
    standing('right=leaf', spot(702, 672), { z: 0 }),
  ],
  above: [
    lastScene(
      'hiding',
      actor('ghost', screenSpot(636, 1262), { scale: 1.18 }),
      standing('rug', screenSpot(636, 1310), { scale: 1.6 }),
    ),
  ],
  innocent: [
    thing('peeper', spot(792, 420), [76, 330], { z: 1 }),
    standing('left=shut', spot(664, 672), { z: 0 }),
    standing('clock', spot(760, 158), { z: 0 }),
    standing('candle', spot(188, 664), { z: 0 }),
    standing('white=15', spot(440, 704), { z: 4 }),
  ],
  front: [
    standing('seat=stool', spot(440, 702), { z: 2 }),
    sprite('flash=41b', { at: spot(396, 318), active: false, z: 9 }),
  ],
});
