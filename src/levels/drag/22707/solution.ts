import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(1, 2, 3, 5, 7, 14, 15, 16, 17, 18) } satisfies Solution;
