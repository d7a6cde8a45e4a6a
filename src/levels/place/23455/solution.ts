import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** It fits him, but for the pocket. */
export default { win: [pull('39', 'node_3'), wait(2), ...placeSolution(level).win] };
