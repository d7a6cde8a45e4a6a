import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** Knee pads for a grandmother, one thinks. */
const idea = [pull('17', 'door1'), wait(2)];

export default { win: [...idea, ...placeSolution(level).win] };
