/*
 * Derives the winning and losing moves from the texts, and plays the tip `seen` as taps at the
 * end.
 */
import { type Solution, tap } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

const { win, lose } = stripSolution({ ...texts, tips: texts.tips.filter(({ id }) => id !== 'seen') }, ['1', '3']);

/**
 * The `coat` rule needs all fourteen people, so its tap has to come after the moves in `win`.
 */
export default { win: [...win, tap('door'), tap('coat')], lose } satisfies Solution;
