import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** The longest rod for the smallest puddle. */
const idea = [pull('3', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(25).win] };
