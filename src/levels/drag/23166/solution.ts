/*
 * Drags token10 onto area_3, waits, then spends on all twelve things.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token10', 'area_3'), wait(0.5), ...spend(3, 1, 12, 7, 5, 11, 4, 9, 6, 10, 2, 8)],
} satisfies Solution;
