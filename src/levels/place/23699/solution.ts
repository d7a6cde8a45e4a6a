import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** The shy one is given the gown first. */
export default { win: [pull('27', 'groom'), wait(2), ...placeSolution(level).win] };
