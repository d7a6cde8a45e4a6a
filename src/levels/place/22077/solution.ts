/*
 * Gives the two moves by hand; 120 down clears the curtain's 100.
 */
import { drag, swipe, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(30, {
  curtain: [swipe('leftClothNode', 0, -120), wait(0.6)],
  64: [drag('broom', 'hands')],
});
