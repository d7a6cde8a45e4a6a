/*
 * Spends on 12, 10 and 6, drags far to ridge, waits, then spends the rest.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [...spend(12, 10, 6), drag('far', 'ridge'), wait(3), ...spend(1, 2, 3, 11, 13, 9, 7, 5, 4, 8, 14, 15)],
} satisfies Solution;
