/*
 * Furnishes the shed for a matching game and adds the last scene that follows the tenth match. The
 * steps in index.ts reach the pieces by name, to move, show, hide or swap them. What appears later
 * starts inactive, and `shod` already waits at the spot and scale of `forecast`, so that swap
 * changes the foot without a jump.
 */
import {
  actor,
  lastScene,
  matchScene,
  questionsOf,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * One anchor for the radio and the four pictures of its flats. Their offsets are drawn in, so spot
 * and scale must stay the same for all five, or the faces slip out of their windows.
 */
const RADIO = spot(739, 534);

export default matchScene({
  id: -24175,
  level,
  texts,
  questions: questionsOf(texts),
  above: [
    lastScene(
      'rain',
      standing('table', screenSpot(0, 0)),
      standing('seat=stool', screenSpot(714, 1320), { scale: 1.7 }),
      actor('sits', screenSpot(714, 1320), { scale: 1.7 }),
      standing('knee', screenSpot(584, 1148)),
      actor('asks', screenSpot(448, 1114), { scale: 0.56 }),
    ),
  ],
  gallery: [
    standing('dumplings', spot(0, 0), { active: false }),
    standing('goose', spot(740, 270)),
    standing('frame', spot(0, 0)),
    standing('mug', spot(640, 294)),
    standing('steam', spot(640, 200)),
    standing('comesIn', spot(790, 292), { active: false }),
    standing('seat', spot(186, 684), { scale: 1.4 }),
    sprite('underArm=underArm', { at: spot(186, 476), scale: 1.5 }),
    actor('grandpa', spot(186, 684), { scale: 1.4 }),
    sprite('onHair=onHair', { at: spot(214, 250), ownOrigin: true, scale: 1.3 }),
    standing('snowman', spot(170, 226), { active: false }),
    standing('forecast', spot(293, 542), { scale: 0.824 }),
    standing('shod', spot(293, 542), { scale: 0.824, active: false }),
    sprite('slipper=slipper', { at: spot(878, 122), angle: -78 }),
    standing('cloud', spot(330, 486), { active: false }),
    standing('bench', spot(740, 666)),
    standing('radio', RADIO, { scale: 1.3 }),
    standing('flat2', RADIO, { scale: 1.3 }),
    standing('flat3', RADIO, { scale: 1.3 }),
    standing('tired', RADIO, { scale: 1.3, active: false }),
    standing('sleeps', RADIO, { scale: 1.3, active: false }),
  ],
});
