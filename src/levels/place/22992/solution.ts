import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** A quilt for her who freezes: everybody thinks so. */
export default { win: [pull('29', 'node_2', 'nodeList', [0, 200]), wait(2), ...placeSolution(level).win] };
