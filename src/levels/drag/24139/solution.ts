import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(1, 2, 3, 4, 6, 5, 7, 8, 9, 10, 11, 12, 13) } satisfies Solution;
