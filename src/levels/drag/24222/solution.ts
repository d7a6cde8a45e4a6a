/*
 * Wins with one drag and one long spend, whose order keeps needs: 12 before 13, 1 before 2, 11
 * before 5, 9 before 7.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token10', 'area_7'), wait(0.5), ...spend(12, 13, 1, 2, 8, 3, 4, 11, 5, 6, 9, 7, 10)],
} satisfies Solution;
