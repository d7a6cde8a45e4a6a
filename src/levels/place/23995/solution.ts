/*
 * Puts one pull and a wait before the winning moves from pagedSolution.
 */
import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** White buns for red curls. */
const idea = [pull('36', 'page0', 'list2', [-60, 60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
