/*
 * Tries piece 20 on page 0, though page 1 wears it, then plays the paged solution, shoes swiped
 * down.
 */
import { swipe } from '../../../common/contract.ts';
import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** Furs for the snow: everybody thinks so. */
const idea = [pull('20', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(24, { bare: [swipe('shoes', 0, -90)] }).win] };
