/*
 * Turns one table of positions into the twelve places of a stage and dresses the set around them.
 * An id in ACTS yields both picture names, the one before and the one after, and carries its scale
 * and depth along. Some front pieces share a spot with another and start inactive, so that one can
 * take over from the other without a jump. The encore picture lies above everything as a scene of
 * its own.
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

/** Where each act is seen: on two balconies, under the wire, on the boards from back to front. */
const ACTS: Readonly<Record<number, readonly [x: number, y: number, scale: number, z: number]>> = {
  6: [226, 316, 1.1, 1],
  7: [774, 316, 1.1, 1],
  2: [500, 250, 1, 2],
  12: [566, 486, 1.1, 3],
  11: [664, 490, 1.1, 3],
  9: [206, 506, 1.1, 3],
  8: [790, 526, 1.05, 3],
  10: [530, 666, 0.84, 4],
  5: [204, 704, 1.08, 5],
  1: [400, 704, 1.2, 5],
  4: [682, 712, 0.98, 5],
  3: [774, 706, 1, 5],
};

/**
 * Object.entries lists whole-number keys in ascending order, not as written in ACTS, so depth must
 * come from z. Id 8 becomes prop8 and ren8 at (790, 526), z 3, scale 1.05; up8 and down8 repeat
 * these numbers and have to move with it.
 */
export default placeScene({
  id: -23516,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(ACTS).map(([id, [x, y, scale, z]]): [string, Place] => [
      id,
      { at: [x, y, z], was: `prop${id}`, as: `ren${id}`, acts: true, scale },
    ]),
  ),
  innocent: [thing('rope', spot(344, 200), { z: 1 }), actor('sweeper', spot(266, 632), { scale: 0.52, z: 3 })],
  front: [
    sprite('parapet=railLeft', { at: spot(226, 290), z: 2 }),
    sprite('parapet=railRight', { at: spot(774, 290), z: 2 }),
    actor('up8', spot(790, 526), { z: 3, scale: 1.05, active: false }),
    actor('down8', spot(790, 526), { z: 3, scale: 1.05, active: false }),
    thing('bulb', spot(600, 152), { z: 2 }),
    thing('shards', spot(600, 152), { z: 2, active: false }),
    thing('dusk', spot(500, 390), { z: 9 }),
    thing('night', spot(500, 390), { z: 9, active: false }),
  ],
  above: [
    lastScene(
      'encore',
      actor('sulks', screenSpot(378, 1130), { scale: 1.02 }),
      standing('front', screenSpot(440, 1146), { scale: 1.06 }),
      actor('star', screenSpot(690, 1130), { scale: 1.1 }),
      standing('rump', screenSpot(638, 1146), { scale: 1.08 }),
      thing('roses', screenSpot(690, 1170)),
      standing('crowd', screenSpot(0, 0)),
    ),
  ],
});
