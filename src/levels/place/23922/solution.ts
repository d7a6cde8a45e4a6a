import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** The pillow is offered to the sleeper first. */
export default { win: [pull('8', 'xia'), wait(2), ...placeSolution(level).win] };
