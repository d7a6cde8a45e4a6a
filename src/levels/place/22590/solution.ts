import { drag, swipe } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(16, {
  14: [drag('paper1', 'studentNode', { at: [110, 30] })],
  15: [swipe('girlHandNode', 110, 0)],
  16: [swipe('boyHandNode', -110, 0)],
});
