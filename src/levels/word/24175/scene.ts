import { matchScene, questionsOf } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default matchScene({ id: -24175, level, texts, questions: questionsOf(texts), faces: level.answers });
