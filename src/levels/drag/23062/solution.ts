import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: [...spend(1, 10), ...spend(14, 7, 1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 13)] } satisfies Solution;
