import { drag, swipe } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(27, { 13: [swipe('flowerNode', 0, 80)], 6: [drag('bear', 'lap')] });
