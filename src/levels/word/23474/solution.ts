/*
 * Wins by joining each key once, in the order of KEYS.
 */
import type { Solution } from '../../../common/level/moves.ts';
import { join } from '../../../common/word/duelSolution.ts';
import { KEYS } from './texts.ts';

export default { win: KEYS.map((key) => join(key)) } satisfies Solution;
