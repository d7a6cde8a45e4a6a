import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whoever sings would take the microphone. */
export default { win: [pull('6', '11'), wait(2), ...placeSolution(level, {}, texts).win] };
