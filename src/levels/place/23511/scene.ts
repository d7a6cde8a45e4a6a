import { actor, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Under the eaves, in the yard, and close to us: who is busy with his telephone where. */
const ROWS = [
  { y: 302, scale: 0.94, people: { 1: 226, 2: 400, 3: 580, 7: 756 } },
  { y: 492, scale: 1.02, people: { 4: 238, 9: 748 } },
  { y: 692, scale: 1.14, people: { 5: 226, 6: 402, 8: 590, 10: 752 } },
];

export default placeScene({
  id: -23511,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap(({ y, scale, people }) =>
      Object.entries(people).map(([id, x]): [string, Place] => [
        id,
        { at: [x, y], was: `old${id}`, as: `new${id}`, acts: true, scale },
      ]),
    ),
  ),
  front: [
    actor('nian', spot(500, 512), { z: 2 }),
    actor('nian2', spot(780, 512), { z: 5, active: false }),
    sprite('nian3=nian3', { at: spot(500, 512), z: 2, active: false, ownOrigin: true }),
    sprite('smoke=yanwu', { at: spot(500, 450), z: 6, active: false }),
  ],
});
