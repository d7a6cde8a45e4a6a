import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Who lives in the snow needs the down coat, one thinks. */
const idea = [pull('45', 'north', 'nodeList', [0, 100]), wait(2)];

export default { win: [...idea, ...placeSolution(level, {}, texts).win] };
