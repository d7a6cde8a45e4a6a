/*
 * Gives the gestures for six steps; in step 4 the window must be swiped before the glass is
 * tapped.
 */
import { swipe, tap, wait } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(6, {
  1: [tap('phone')],
  2: [tap('metroCard')],
  3: [tap('sweeper')],
  4: [swipe('window', 60, 0), wait(0.3), tap('glass')],
  5: [tap('notebook')],
  6: [swipe('redBook', -40, 0)],
});
