import { drag, pull, swipe, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** The button belongs where the eye was, one thinks; but that is sixty years from now. */
const idea = [pull('60', 'eye', 'list2'), wait(2)];

export default {
  win: [...idea, ...pagedSolution(27, { 13: [swipe('flowerNode', 0, 80)], 6: [drag('bear', 'dad6')] }).win],
};
