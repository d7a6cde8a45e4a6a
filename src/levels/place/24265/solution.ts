import { pull, swipe, wait } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A shirt for the office, a whistle for the pool: so one thinks. */
const ideas = [...giving(level, 6), wait(2), pull('4', 'node_3', 'nodeList', [0, 100]), wait(2)];

export default { win: [...ideas, ...placeSolution(level, { change: [wait(4), swipe('sb', 120, 0)] }, texts).win] };
