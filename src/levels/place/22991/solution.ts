import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** A magnifying glass for the detective, one thinks. */
const idea = [pull('18', 'node_2', 'nodeList', [0, 220]), wait(2)];

export default { win: [...idea, ...placeSolution(options).win] };
