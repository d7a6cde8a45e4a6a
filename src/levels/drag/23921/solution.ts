import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(10, 11, 9, 1, 2, 6, 7, 8, 13, 3, 4, 5, 12, 15, 14) } satisfies Solution;
