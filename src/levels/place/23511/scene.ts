/*
 * Turns one table of ten people into places, lamps and tools. The names lamp1 to lamp10 and tool1
 * to tool10 are those the level shows and unwraps by, so table, pictures and items need the same
 * ids.
 */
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

/** Who is busy with a telephone where: under the eaves, in the yard, and at the monster's ears. */
const PEOPLE = {
  1: [222, 312, 1.02],
  2: [388, 312, 1.02],
  3: [560, 312, 1.02],
  7: [730, 312, 1.02],
  4: [232, 496, 1.1],
  6: [376, 470, 1.08],
  8: [598, 470, 1.12],
  9: [756, 496, 1.1],
  5: [222, 698, 1.24],
  10: [752, 698, 1.24],
} as const;

/**
 * Whole-number keys are listed in rising order, however the table is written, so i is the id less
 * one: lamp4 hangs at 186 + 3 * 70 = 396, though 7 is written before it.
 */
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
  front: [sprite('smoke=yanwu', { at: spot(490, 560), z: 7, active: false })],
  innocent: [
    thing('fake', spot(650, 200)),
    standing('speaker', spot(490, 424)),
    actor('nian', spot(490, 682), { z: 6, scale: 0.76 }),
    actor('hoping', spot(490, 682), { z: 6, scale: 0.76, active: false }),
  ],
  above: [
    lastScene(
      'caught',
      actor('grandma', screenSpot(622, 1300), { scale: 1.6 }),
      actor('held', screenSpot(436, 984), { scale: 1.14 }),
    ),
  ],
});
