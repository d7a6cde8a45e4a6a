import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** Wool for a grandmother, one thinks, and she has touched it. */
const idea = [pull('6', 'door1'), wait(2)];

export default { win: [...idea, ...placeSolution(level).win] };
