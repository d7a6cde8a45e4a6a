import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** By its name it belongs to the loudspeaker. */
export default { win: [pull('9', 'speaker'), wait(2), pull('10', 'fake'), wait(2), ...placeSolution(options).win] };
