import { tap, wait } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(6, {
  1: [tap('phone')],
  2: [tap('metroCard')],
  3: [tap('sweeper')],
  4: [tap('window'), wait(0.3), tap('glass')],
  5: [tap('notebook')],
  6: [tap('redBook')],
});
