/*
 * Drags token10 to b14, waits half a second, then spends ten numbers.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token10', 'b14'), wait(0.5), ...spend(14, 17, 3, 5, 1, 7, 15, 16, 2, 18)],
} satisfies Solution;
