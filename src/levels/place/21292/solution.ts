import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** The thief is sent home to somebody else. */
export default { win: [pull('7', '5_touchShowNode'), wait(2), ...placeSolution(level).win] };
