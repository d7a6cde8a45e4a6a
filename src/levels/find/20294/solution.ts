import type { Solution } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';

export default { win: seekAll(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12) } satisfies Solution;
