/*
 * Drops token8 on area_1, then spends in an order needs allows.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token8', 'area_1'), wait(1), ...spend(9, 5, 1, 3, 4, 7, 6, 8), drag('pen1', 'feet')],
} satisfies Solution;
