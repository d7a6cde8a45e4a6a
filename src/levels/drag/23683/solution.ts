/*
 * Hands the whole win to one spend call, 4, 3, 2, 1 first and then 5 to 13 in rising order.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(4, 3, 2, 1, 5, 6, 7, 8, 9, 10, 11, 12, 13) } satisfies Solution;
