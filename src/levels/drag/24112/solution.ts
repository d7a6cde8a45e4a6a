/*
 * Tries area_3 first, then spends in an order that meets the level's needs: 2 before 3, 9 last.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token10', 'area_3'), wait(0.5), ...spend(2, 3, 1, 10, 6, 5, 7, 4, 8, 9)],
} satisfies Solution;
