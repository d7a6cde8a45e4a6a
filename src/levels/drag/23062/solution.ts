/*
 * Joins the lists from two spend calls, in this order, into the winning solution.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: [...spend(1, 10, 3, 5), ...spend(14, 7, 1, 2, 4, 5, 11, 3, 13, 6, 8, 9, 10)] } satisfies Solution;
