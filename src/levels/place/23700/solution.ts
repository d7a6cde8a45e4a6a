import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** Where the ox is, a young man would ask his friends. */
export default { win: [pull('15', 'selfie'), wait(2), ...placeSolution(level).win] };
