import type { LineMatchOptions } from '../../../common/word/index.ts';
import { KEYS } from './texts.ts';

export default { questions: KEYS } satisfies LineMatchOptions;
