/*
 * Spends the token on all fourteen things, in the very order in which the level asks.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(2, 3, 8, 11, 7, 4, 12, 6, 5, 9, 13, 10, 1, 14) } satisfies Solution;
