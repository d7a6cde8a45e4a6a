import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(6, 7, 3, 8, 13, 1, 2, 11, 4, 10, 7, 9, 12, 5, 14, 15) } satisfies Solution;
