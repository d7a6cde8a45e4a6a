import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** A pole is for the flag that he hasn't got yet, and an alarm clock for a whistle, one thinks. */
const idea = [pull('11', 'page0', 'list1', [0, -60]), wait(2), pull('47', 'page0', 'list1', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(29).win] };
