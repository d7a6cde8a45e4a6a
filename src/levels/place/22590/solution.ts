import { drag, pull, swipe, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** Somebody who likes it round, at the egg, one thinks. */
const idea = [pull('7', 'page0', 'list1', [0, -60]), wait(2)];

const { win } = pagedSolution(16, {
  14: [drag('paper1', 'studentNode', { at: [110, 30] })],
  15: [swipe('girlHandNode', 110, 0)],
  16: [swipe('boyHandNode', -110, 0)],
});

export default { win: [...idea, ...win] };
