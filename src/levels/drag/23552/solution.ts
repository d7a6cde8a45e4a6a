/*
 * Wins by spending each number from 1 to 10 once.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(5, 8, 10, 6, 7, 4, 1, 2, 3, 9) } satisfies Solution;
