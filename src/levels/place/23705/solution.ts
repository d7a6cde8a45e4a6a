import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** What she takes for a pillow. */
export default { win: [pull('31', 'grandpa'), wait(2), pull('30', '28'), wait(2), ...placeSolution(level).win] };
