/*
 * Lays out a level in which two groups of numbered parts are put up, together with the scenery
 * around them and two last scenes. The parts of a group hang on one shared point, 546, 646 for the
 * first and 500, 582 for the second. Everything in the front list starts inactive, so it stays out
 * of sight until something switches it on by its name.
 */
import {
  actor,
  assembled,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The last scenes count in plain screen coordinates, so this wraps them; 0.84 is the size unless a
 * caller such as 'booked' gives its own.
 */
const waits = (name: string, x: number, y: number, scale = 0.84) => actor(name, screenSpot(x, y), { scale });

/**
 * Some places are written down more than once and have to move together: tried31, tried42, tried49
 * and tried44 repeat the point and scale of the star, tried56 and tried46 repeat the point of the
 * second group. In a name with an equals sign the second half is what moves use, as in the
 * solution's tap on doorNode.
 */
export default placeScene({
  id: -22637,
  level,
  texts,
  places: {
    ...assembled([546, 646, 3], 54, 39, 41, 38, 40, 31, 48, 42, 49, 44, 50),
    ...assembled([500, 582, 31], 37, 43, 45, 47, 56, 36, 34, 33, 46, 35, 32),
  },
  scenery: [
    node('site', { at: spot(530, 470), size: [540, 460] }),
    standing('rail', spot(228, 286), { z: 2 }),
    actor('notes', spot(546, 196), { z: 2, active: false }),
    actor('loud', spot(560, 400), { z: 2 }),
    actor('star', spot(546, 690), { scale: 1.12, z: 2 }),
  ],
  innocent: [
    thing('letter', spot(764, 214), { z: 2 }),
    actor('rooster', spot(784, 704), { z: 16 }),
    actor('pots', spot(236, 704), { z: 16 }),
  ],
  front: [
    standing('tried31', spot(546, 690), { scale: 1.12, z: 15, active: false }),
    standing('tried42', spot(546, 690), { scale: 1.12, z: 15, active: false }),
    standing('tried49', spot(546, 690), { scale: 1.12, z: 15, active: false }),
    standing('tried44', spot(546, 690), { scale: 1.12, z: 15, active: false }),
    standing('tried56', spot(500, 582), { z: 45, active: false }),
    standing('tried46', spot(500, 582), { z: 45, active: false }),
    standing('door=doorNode', spot(684, 646), { z: 20, active: false }),
    standing('doorAjar=ajar', spot(684, 646), { z: 20, active: false }),
    actor('pointer=arrow', spot(684, 440), { z: 21, active: false }),
    sprite('inside=page1', { at: spot(500, 390), z: 30, active: false }),
    actor('below', spot(560, 646), { z: 33, active: false }),
    actor('listens', spot(232, 710), { scale: 0.94, z: 48, active: false }),
    ...['wants56', 'wants46', 'wants32'].map((wish) => standing(wish, spot(342, 354), { z: 48, active: false })),
    actor('digger=excavator', spot(546, 660), { z: 50, active: false }),
    actor('wire=wires', spot(546, 480), { z: 50, active: false }),
    actor('brushing=brush', spot(546, 480), { z: 50, active: false }),
    actor('bang=banger', spot(546, 520), { z: 50, active: false }),
    actor('drill=electricDrill', spot(500, 400), { z: 50, active: false }),
    actor('singer', spot(500, 594), { scale: 0.92, z: 49, active: false }),
  ],
  above: [
    lastScene(
      'end',
      standing('finished', screenSpot(0, 0)),
      actor('sings', screenSpot(382, 1246), { scale: 1 }),
      standing('pane', screenSpot(0, 0)),
      waits('booked', 684, 1330, 0.92),
    ),
    lastScene(
      'fallen',
      standing('ruin', screenSpot(500, 1180)),
      waits('still', 500, 1040, 1),
      waits('left', 214, 1290),
      waits('right', 790, 1290),
    ),
  ],
});
