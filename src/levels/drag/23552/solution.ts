import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(5, 8, 10, 9, 4, 1, 6, 7, 2, 3) } satisfies Solution;
