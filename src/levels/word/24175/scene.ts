import { actor, lastPicture, matchScene, questionsOf, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({
  id: -24175,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [lastPicture('forecast', 30)],
  gallery: [
    actor('grandpa', spot(150, 640), { scale: 0.96 }),
    sprite('bench=bench', { at: spot(500, 500) }),
    sprite('radio=radio', { at: spot(510, 366) }),
    ...level.answers.map((end, i) => sprite(`${end}=end${i + 1}`, { at: spot(510, 340), active: false })),
  ],
});
