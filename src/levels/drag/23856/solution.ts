/*
 * Tries 4 too early, then spends in an order that meets every `needs`.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [wait(9), drag('token12', 'area_4'), wait(1), ...spend(1, 2, 5, 9, 8, 4, 7, 6, 11, 10, 3, 12)],
} satisfies Solution;
