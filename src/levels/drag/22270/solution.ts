/*
 * Plays the level through; the fifteen must match the scene's pieces.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [tap('btn'), wait(0.8), drag('bg/1', 'cat'), wait(0.6), ...layPieces(15), wait(3)],
} satisfies Solution;
