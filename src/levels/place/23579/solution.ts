import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** A third landlord, who does not know it yet. */
export default { win: [pull('34', 'helmet'), wait(2), ...placeSolution(level).win] };
