import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The pink satchel for the little girl, one thinks. */
const idea = [pull('40', 'node_2', 'nodeList', [0, 200]), wait(2)];

export default { win: [...idea, ...placeSolution(level, {}, texts).win] };
