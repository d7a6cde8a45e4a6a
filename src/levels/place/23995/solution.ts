import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** A bowl on a permanent wave. */
const idea = [pull('36', 'page0', 'list2', [-60, 60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
