/*
 * Wins with a drag of token8 to area_8, a wait of 0.5, then spending on twelve things in the
 * listed order.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token8', 'area_8'), wait(0.5), ...spend(1, 2, 5, 3, 4, 6, 7, 8, 9, 10, 11, 12)],
} satisfies Solution;
