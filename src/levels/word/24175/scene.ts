import {
  actor,
  lastScene,
  matchScene,
  on,
  questionsOf,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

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
      standing('seat', screenSpot(714, 1320), { scale: 1.7 }),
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
    sprite('underArm=underArm', { at: spot(134, 560), scale: 1.56 }),
    actor('grandpa', spot(210, 880), { scale: 1.46 }),
    sprite('onHair=onHair', { at: on('grandpa', 'hair'), ownOrigin: true, scale: 1.5 }),
    standing('snowman', spot(180, 262), { active: false }),
    standing('forecast', spot(384, 430), { scale: 1.4 }),
    sprite('slipper=slipper', { at: spot(878, 122), angle: -78 }),
    standing('cloud', spot(404, 340), { active: false }),
    sprite('bench=bench', { at: spot(500, 660) }),
    standing('radio', RADIO, { scale: 1.3 }),
    standing('flat2', RADIO, { scale: 1.3 }),
    standing('flat3', RADIO, { scale: 1.3 }),
    standing('tired', RADIO, { scale: 1.3, active: false }),
    standing('sleeps', RADIO, { scale: 1.3, active: false }),
  ],
});
