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
import { doorAt } from './doors.ts';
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
    ...level.answers.map((_, i) => standing(`door${i + 1}`, spot(...doorAt(i)), { scale: 1.3, active: i < 6 })),
    ...level.answers.map((_, i) =>
      sprite(`ear${i + 1}=ear${i + 1}`, { at: spot(412 + i * 50, 624 - (i % 2) * 18), scale: 0.5, active: false }),
    ),
    standing('edge', spot(-20, 634)),
    actor('granny', spot(170, 930), { scale: 1.46 }),
  ],
});
