import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** He would drink the milk, but for the way that it leads to. */
export default { win: [pull('34', 'node_1'), wait(2), ...placeSolution(level).win] };
