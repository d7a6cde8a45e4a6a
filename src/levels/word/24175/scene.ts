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
    sprite('underArm=underArm', { at: spot(160, 414) }),
    actor('grandpa', spot(206, 626), { scale: 0.94 }),
    sprite('onHair=onHair', { at: on('grandpa', 'hair'), ownOrigin: true }),
    standing('forecast', spot(344, 346)),
    sprite('bench=bench', { at: spot(500, 500) }),
    sprite('radio=radio', { at: spot(610, 350) }),
    ...level.answers.map((end, i) => sprite(`${end}=end${i + 1}`, { at: spot(610, 340), active: false })),
  ],
});
