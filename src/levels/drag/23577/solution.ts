/*
 * Plays the win: one drag of token11, a short wait, then spend with each number from 1 to 11 once.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token11', 'area_8'), wait(0.5), ...spend(1, 6, 2, 11, 5, 9, 7, 8, 3, 4, 10)],
} satisfies Solution;
