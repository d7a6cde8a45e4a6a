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

export default matchScene({
  id: -24220,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [
    lastScene('supper', actor('pours', screenSpot(470, 1300), { scale: 1.25 }), standing('table', screenSpot(0, 0))),
  ],
  gallery: [
    standing('cat', spot(944, 470), { scale: 0.94 }),
    ...level.answers.map((_, i) =>
      sprite(`ear${i + 1}=ear${i + 1}`, { at: spot(412 + i * 50, 424 - (i % 2) * 20), scale: 0.46, active: false }),
    ),
    standing('edge', spot(-20, 456)),
    actor('granny', spot(206, 656), { scale: 0.88 }),
  ],
});
