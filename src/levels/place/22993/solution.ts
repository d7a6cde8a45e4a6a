import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** Mosquitoes are bad everywhere, one thinks. */
const idea = [pull('86', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
