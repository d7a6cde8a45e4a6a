import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(2, 3, 1, 10, 6, 5, 7, 4, 8, 9) } satisfies Solution;
