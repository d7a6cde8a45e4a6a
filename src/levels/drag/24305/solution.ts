/*
 * Gives the winning moves; the second batch waits for the cat, because its things need `held`.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [...spend(13, 4, 3, 9, 7, 5, 10, 11), drag('cat', 'fist'), wait(3), ...spend(1, 2, 6, 8, 12, 13, 14)],
} satisfies Solution;
