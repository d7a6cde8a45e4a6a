/*
 * Gives one winning order that spends each id from 1 to 12 once.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(4, 12, 8, 3, 11, 7, 2, 10, 6, 1, 9, 5) } satisfies Solution;
