import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Who cannot sleep is offered a lullaby. */
export default { win: [pull('20', 'sleepless'), wait(2), ...placeSolution(level, {}, texts).win] };
