import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(1, 8, 6, 8, 3, 1, 2, 4, 5, 7, 9, 10, 11, 12, 13, 14, 15) } satisfies Solution;
