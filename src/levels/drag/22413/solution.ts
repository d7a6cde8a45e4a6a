import { fetchAll } from '../../../common/drag/followSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';

/** From the top of the family down; whoever sat there waits until it is their turn. */
export default { win: fetchAll([1, 2, 5, 10, 3, 6, 7, 8, 4, 9, 12, 11, 13], 1) } satisfies Solution;
