/*
 * Wins by spending each of the fourteen ids once, with whatever needs names coming earlier, such
 * as 1 before 3 before 12.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(1, 3, 12, 10, 13, 5, 6, 11, 4, 2, 14, 7, 8, 9) } satisfies Solution;
