import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default { win: spend(15, 16, 17, 18, 19, 21, 22, 23, 24, 25, 26, 27) } satisfies Solution;
