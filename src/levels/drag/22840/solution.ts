/*
 * Derives the winning moves from the texts without the 'seen' tip, between two taps on 'news'.
 */
import { type Solution, tap } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

const { win } = stripSolution({ ...texts, tips: texts.tips.filter(({ id }) => id !== 'seen') });

export default { win: [tap('news'), ...win, tap('news')] } satisfies Solution;
