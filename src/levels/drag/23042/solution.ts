/*
 * Replays the win that stripSolution derives from the texts without the tips whose id starts with
 * eaten, then adds three taps.
 */
import { type Solution, tap } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

const { win } = stripSolution({ ...texts, tips: texts.tips.filter(({ id }) => !id.startsWith('eaten')) });

export default { win: [...win, tap('manager'), tap('word10'), tap('word11')] } satisfies Solution;
