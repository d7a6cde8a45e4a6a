/*
 * Sets the circus up as a token scene: fourteen numbered things to spend a banknote on, some
 * innocent ones beside them, and the clown in front with his mother's voice from outside. The
 * numbers link each place to its picture and to its effect in the level. Once all is done, the
 * closing scene shows some of the changed things again.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  on,
  screenSpot,
  sprite,
  thing,
  tokenScene,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Y counts upwards here, so the swing, 13, hangs high at 196 while -338 is down near the floor.
 * The last scene must be called hall, as the level cuts to that name. The tie hangs on the
 * banker's neck and shares his scale of 1.12, so change both together.
 */
export default tokenScene({
  id: -23454,
  level,
  texts,
  token: 'token',
  innocent: [thing('seat', [160, 168]), thing('piggy', [164, 218]), node('son', { at: [96, -150], size: [90, 190] })],
  front: [actor('clown', [96, -268], { scale: 0.74 }), bubbleOf('门外的妈:grandma', [-36, 282], { tail: 40 })],
  things: {
    1: [34, -338],
    2: { at: [-300, -338], scale: 0.9 },
    3: { at: [256, -102], scale: 1.25 },
    4: [-238, -196],
    5: [-156, -120],
    6: [326, -232],
    7: [206, -232],
    8: [-180, -338],
    9: [-66, -300],
    10: [154, -338],
    11: [-316, -96],
    12: [298, -338],
    13: [262, 196],
    14: { at: [-4, -94], scale: 1.2 },
  },
  figures: ['2new'],
  above: [
    lastScene(
      'hall',
      sprite('3new=vault', { at: screenSpot(566, 818), scale: 1.45 }),
      actor('2new=guard', screenSpot(196, 1020), { scale: 0.92 }),
      sprite('sofa=sofa', { at: screenSpot(330, 1262), ownOrigin: true }),
      actor('mum', screenSpot(318, 1150), { scale: 1.32, by: 'lap' }),
      actor('banker', screenSpot(696, 1300), { scale: 1.12 }),
      sprite('tie=tie', { at: on('banker', 'neck'), ownOrigin: true, scale: 1.12 }),
    ),
  ],
});
