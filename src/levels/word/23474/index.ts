import type { LineMatchOptions } from '../../../common/word/index.ts';
import { KEYS } from './texts.ts';

export default {
  questions: KEYS,
  answers: KEYS,
  partner: (question) => question,
  from: [160, 0],
  to: [-80, 0],
} satisfies LineMatchOptions;
