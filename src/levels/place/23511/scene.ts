import {
  actor,
  lastScene,
  type Place,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Who is busy with a telephone where: under the eaves, in the yard, and at the monster's sides. */
const PEOPLE = {
  1: [226, 306, 0.94],
  2: [378, 306, 0.94],
  3: [556, 306, 0.94],
  7: [722, 306, 0.94],
  4: [228, 494, 1],
  6: [384, 470, 0.98],
  8: [584, 470, 0.98],
  9: [742, 494, 1],
  5: [222, 694, 1.1],
  10: [754, 694, 1.1],
} as const;

export default placeScene({
  id: -23511,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(PEOPLE).map(([id, [x, y, scale]]): [string, Place] => [
      id,
      { at: [x, y], was: `old${id}`, as: `new${id}`, acts: true, scale },
    ]),
  ),
  scenery: Object.keys(PEOPLE).flatMap((id, i) => [
    standing(`lamp=lamp${id}`, spot(186 + i * 70, 100), { active: false }),
    sprite(`tool${id}=tool${id}`, { at: spot(500, 400), active: false }),
  ]),
  front: [
    actor('nian', spot(490, 790), { z: 6, scale: 0.92 }),
    sprite('smoke=yanwu', { at: spot(490, 560), z: 7, active: false }),
  ],
  innocent: [
    thing('fake', spot(650, 200)),
    standing('laptop', spot(468, 310)),
    standing('vacuum', spot(306, 404)),
    standing('speaker', spot(490, 424)),
    standing('oven', spot(664, 410)),
  ],
  above: [
    lastScene(
      'caught',
      actor('grandma', screenSpot(622, 1300), { scale: 1.6 }),
      actor('held', screenSpot(436, 984), { scale: 1.14 }),
    ),
  ],
});
