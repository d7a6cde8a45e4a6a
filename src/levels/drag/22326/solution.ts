/*
 * Plays a winning run: a button tap and a drag to the hole between two `layPieces` calls.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [...layPieces(1), tap('btn'), wait(0.8), drag('bg/2', 'hole'), wait(0.6), ...layPieces(14), wait(3)],
} satisfies Solution;
