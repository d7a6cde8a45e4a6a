/*
 * Waits, drags token9 onto area_1, then spends in an order that needs allows.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [wait(8), drag('token9', 'area_1'), wait(0.5), ...spend(7, 3, 1, 5, 9, 2, 4, 6, 8)],
} satisfies Solution;
