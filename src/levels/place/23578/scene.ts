/*
 * Lays out the hall from one table and puts the closing picture on top. A row of HALL gives the
 * place, the picture before and the picture after, and it is read a second time for the ice, so a
 * sign and its ice cannot drift apart. Which rows get ice comes from FROZEN, the list from which
 * the options also build the names that the level hides when the tea arrives.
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
import level from './index.ts';
import { FROZEN } from './options.ts';
import texts from './texts.ts';

/** Who gave the evening its name stands in front, as large as three; the others on the glass boards behind, and in the racks of the door. */
const HALL: readonly (readonly [id: string, was: string, as: string, x: number, y: number, scale?: number])[] = [
  ['25', 'paomian', 'cj1', 258, 612],
  ['31', 'shutiao', 'cj3', 206, 300, 0.8],
  ['30', 'boluobao', 'cj4', 326, 300, 0.8],
  ['36', 'cafe', 'cj5', 454, 300, 0.8],
  ['28', 'youtiao', 'cj6', 576, 300, 0.8],
  ['33', 'xigua', 'cj8', 496, 456, 0.74],
  ['29', 'niupai', 'cj9', 580, 456, 0.74],
  ['27', 'dianxin', 'cj10', 496, 612, 0.74],
  ['34', 'jiaozi', 'cj11', 580, 612, 0.74],
  ['32', 'kele', 'cj2', 746, 300],
  ['38', 'pijiu', 'cj7', 746, 486],
  ['35', 'chaofen', 'cj12', 746, 672],
];

/**
 * Ice is drawn relative to the feet of its owner, so it needs the same spot and scale: ice30
 * stands at (326, 300) with 0.8, at z 2 over the z 1 of place 30. In the last scene the bathers
 * have to stay between cupBack and cupFront, or they would sit behind the cup or in front of it.
 */
export default placeScene({
  id: -23578,
  level,
  texts,
  places: Object.fromEntries(
    HALL.map(([id, was, as, x, y, scale = 1]) => [id, { at: [x, y, 1], was, as, acts: true, scale }]),
  ),
  front: [
    ...HALL.filter(([id]) => FROZEN.includes(id)).map(([id, , , x, y, scale = 1]) =>
      standing(`ice${id}`, spot(x, y), { scale, z: 2 }),
    ),
    thing('board', spot(486, 84), { z: 2, scale: 0.68 }),
    ...[280, 466, 652].map((y, i) => sprite(`rack=rack${i}`, { at: spot(806, y + 17), z: 3 })),
  ],
  innocent: [
    standing('lemon', spot(228, 700), { z: 2 }),
    standing('leftovers', spot(446, 700), { z: 2 }),
    standing('chilli', spot(600, 700), { z: 2 }),
  ],
  above: [
    lastScene(
      'night',
      actor('grandma', screenSpot(786, 1232), { scale: 1.1 }),
      actor('boy', screenSpot(640, 1250), { scale: 1.3 }),
      standing('table', screenSpot(0, 1150)),
      standing('cupBack', screenSpot(330, 1300)),
      actor('bather1', screenSpot(262, 1128)),
      actor('bather2', screenSpot(398, 1112)),
      standing('cupFront', screenSpot(330, 1300)),
      standing('steam', screenSpot(520, 1084)),
    ),
  ],
});
