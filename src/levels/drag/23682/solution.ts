/*
 * Spends 2, 11 and 9 once too early, then again after their needs are met.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(2, 3, 12, 1, 11, 5, 11, 2, 4, 9, 14, 9, 6, 7, 8, 10) } satisfies Solution;
