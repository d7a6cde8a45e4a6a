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
  id: -24175,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [
    lastScene(
      'hill',
      actor('daresNot', screenSpot(500, 1330), { scale: 2.1 }),
      standing('knee', screenSpot(500, 960)),
      actor('cook', screenSpot(262, 1066), { scale: 0.48 }),
      actor('runner', screenSpot(744, 1056), { scale: 0.48 }),
      actor('cub', screenSpot(640, 990), { scale: 0.46 }),
      actor('forecasts', screenSpot(430, 976), { scale: 0.58 }),
      standing('drops', screenSpot(0, 0)),
    ),
  ],
  gallery: [
    actor('grandpa', spot(226, 640), { scale: 0.9 }),
    sprite('bench=bench', { at: spot(500, 500) }),
    sprite('radio=radio', { at: spot(530, 350) }),
    ...level.answers.map((end, i) => sprite(`${end}=end${i + 1}`, { at: spot(530, 340), active: false })),
  ],
});
