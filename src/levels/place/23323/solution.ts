import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** His label says soy sauce, and it fizzes. */
export default { win: [pull('8', 'node_1'), wait(2), ...placeSolution(level).win] };
