/*
 * Gives the winning play as one `spend` call, with 7 listed twice.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(6, 3, 8, 13, 1, 2, 7, 11, 7, 10, 4, 9, 5, 12, 14, 15) } satisfies Solution;
