import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** An electronic cracker cannot be lit. */
export default { win: [pull('10', 'fake'), wait(2), pull('9', '4'), wait(2), ...placeSolution(level).win] };
