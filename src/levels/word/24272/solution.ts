import { type Solution, tap, wait } from '../../../common/contract.ts';
import { guessSolution } from '../../../common/word/duelSolution.ts';

const { win } = guessSolution('守株待兔');

/** What everybody spells first lacks a dot. */
export default { win: [...guessSolution('守株待免').win, wait(2), tap('tail'), wait(0.3), ...win] } satisfies Solution;
