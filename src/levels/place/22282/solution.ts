import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** A bear for a baby, one thinks. */
const idea = [pull('46', 'page0', 'list1', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(30).win] };
