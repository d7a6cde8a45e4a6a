import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** She reaches for the folder before she has a face. */
const idea = [pull('2', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
