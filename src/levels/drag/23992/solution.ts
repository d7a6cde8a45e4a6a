import { type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/** The jugs are there a moment later than the people. */
export default { win: [wait(1), ...spend(7, 3, 4, 5, 10, 9, 6, 2, 8, 1)] } satisfies Solution;
