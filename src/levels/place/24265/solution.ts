import { pull, swipe, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** A whistle for the pool, one thinks. */
const idea = [pull('4', 'node_3', 'nodeList', [0, 100]), wait(2)];

export default { win: [...idea, ...placeSolution(level, { change: [wait(4), swipe('sb', 120, 0)] }).win] };
