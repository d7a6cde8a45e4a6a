/*
 * Follows the order of `asks`, but tries 10 and 1 too early.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(10, 9, 2, 5, 3, 1, 8, 10, 7, 4, 11, 1) } satisfies Solution;
