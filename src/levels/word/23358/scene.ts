import { lastPicture, matchScene, questionsOf } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({
  id: -23358,
  level,
  texts,
  questions: questionsOf(texts),
  faces: level.answers,
  above: [lastPicture('arrived', 30)],
});
