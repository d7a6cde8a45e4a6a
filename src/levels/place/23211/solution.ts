import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options as level } from './index.ts';

/** The badge for the detective, one thinks. */
const idea = [pull('17', 'node_4', 'nodeList', [0, 200]), wait(2)];

export default { win: [...idea, ...placeSolution(level).win] };
