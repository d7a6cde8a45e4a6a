import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** He did water the flowers. */
export default { win: [pull('8', 'left'), wait(2), pull('20', 'right'), wait(2), ...placeSolution(level).win] };
