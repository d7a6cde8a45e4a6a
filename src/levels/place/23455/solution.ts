import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** It looks like his, but for the pocket. */
const idea = [pull('45', 'node_3'), wait(2)];

export default { win: [...idea, ...placeSolution(level, {}, texts).win] };
