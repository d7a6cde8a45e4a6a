import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(7, 3, 4, 5, 10, 9, 6, 2, 8, 1) } satisfies Solution;
