/*
 * Tries one wrong IOU, then spends all twelve, the foremost three first.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token12', 'area_7'), wait(1), ...spend(8, 1, 3, 9, 10, 6, 4, 2, 12, 11, 7, 5)],
} satisfies Solution;
