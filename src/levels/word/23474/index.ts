import { lineMatch } from '../../../common/word/LineMatchLevel.ts';
import { KEYS } from './texts.ts';

export default lineMatch({
  questions: KEYS,
  answers: KEYS,
  partner: (question) => question,
  from: [160, 0],
  to: [-80, 0],
});
