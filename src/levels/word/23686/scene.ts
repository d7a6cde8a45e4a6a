/*
 * Builds the seesaw duel, with the judge at the pivot, a sitter on either end and the signs of
 * spring hidden around them. The signs, the heap and the sprout start inactive; index.ts shows
 * them by name as the questions go on, so a renamed one would no longer be found. The closing
 * scene carries the name `tipped`, the same that index.ts cuts to.
 */
import {
  actor,
  duelScene,
  lastScene,
  on,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Ridge and plank share the spot (500, 620). Both sitters are 220 from it, and a tilt of 14
 * degrees makes about 55 there, which fits his y of 676 and hers of 564. Change the angle and both
 * must move. What replaces another lies on or near the same place: `sign5` and `heap`, `sign9` and
 * `sprout`.
 */
export default duelScene({
  id: -23686,
  level,
  texts,
  things: [thing('spring', spot(1000, 390)), thing('sign3', spot(606, 506), { active: false })],
  people: {
    panguan: { at: spot(500, 680), scale: 0.7 },
    laotou: { at: spot(280, 676), by: 'lap', tall: 330, scale: 0.84, z: 2 },
    nv: { at: spot(720, 564), by: 'lap', tall: 220, z: 2 },
  },
  front: [
    standing('ridge', spot(500, 620), { z: 1 }),
    standing('plank', spot(500, 620), { angle: 14, z: 1 }),
    // Where he does not look: on his hat, on his shoulder, between his boots.
    standing('sign1', on('laotou', 'face'), { z: 3, active: false }),
    thing('sign2', spot(412, 700), { z: 3, active: false }),
    standing('sign4', on('laotou', 'face'), { z: 3, active: false }),
    thing('sign6', spot(600, 350), { z: 3, active: false }),
    thing('sign7', spot(350, 690), { z: 3, active: false }),
    // The last heap of snow, on the green side.
    thing('sign5', spot(736, 680), { z: 3, active: false }),
    thing('heap', spot(744, 672), { z: 3, active: false }),
    thing('sign8', spot(606, 694), { z: 3, active: false }),
    thing('sprout', on('laotou', 'leftHand'), { z: 3, active: false }),
    thing('sign9', on('laotou', 'leftHand'), { z: 3, active: false }),
    sprite('stamp=stamp', { active: false, z: 4 }),
  ],
  above: [
    lastScene(
      'tipped',
      actor('keeper', screenSpot(500, 1130), { scale: 0.9 }),
      standing('seesaw', screenSpot(500, 1080)),
      actor('dong', screenSpot(258, 960), { scale: 1.3, by: 'lap' }),
      standing('blooms', on('dong', 'face'), { scale: 1.3 }),
      actor('chun', screenSpot(740, 1196), { scale: 1.3, by: 'lap' }),
      standing('meadow', screenSpot(500, 1310)),
    ),
  ],
});
