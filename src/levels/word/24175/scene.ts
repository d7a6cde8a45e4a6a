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
    sprite('underArm=underArm', { at: spot(134, 560), scale: 1.56 }),
    actor('grandpa', spot(210, 880), { scale: 1.46 }),
    sprite('onHair=onHair', { at: on('grandpa', 'hair'), ownOrigin: true, scale: 1.5 }),
    standing('forecast', spot(384, 452), { scale: 1.4 }),
    sprite('bench=bench', { at: spot(500, 660) }),
    sprite('radio=radio', { at: spot(752, 482), scale: 1.3 }),
    ...level.answers.map((end, i) => sprite(`${end}=end${i + 1}`, { at: spot(752, 482), active: false })),
  ],
});
