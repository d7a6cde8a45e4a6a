import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** No cap fits over his topknot. */
const idea = [pull('55', 'page0', 'list2', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
