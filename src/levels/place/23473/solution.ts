import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** A corn cob is no stick. */
const idea = [pull('9', 'page0', 'list1', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(36).win] };
