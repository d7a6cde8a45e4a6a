import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** High heels for a lady, one thinks. */
const idea = [pull('60', 'node_2', 'nodeList', [90, 200]), wait(2)];

export default { win: [...idea, ...placeSolution(level).win] };
