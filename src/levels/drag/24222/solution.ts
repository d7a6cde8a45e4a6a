import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(13, 8, 1, 2, 3, 4, 11, 5, 6, 7, 9, 10, 12) } satisfies Solution;
