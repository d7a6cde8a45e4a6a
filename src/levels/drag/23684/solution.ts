import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 10) } satisfies Solution;
