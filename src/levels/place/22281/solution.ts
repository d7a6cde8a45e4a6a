import { pull, swipe, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** Somebody who sends a present, and a cold face. */
const idea = [pull('29', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(24, { haha: [swipe('hahaNode', 0, 110)] }).win] };
