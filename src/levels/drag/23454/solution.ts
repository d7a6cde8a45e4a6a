import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(2, 3, 8, 11, 7, 4, 5, 12, 6, 9, 13, 1, 10, 14) } satisfies Solution;
