import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import { drag } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Where his marbles come through, he does not live. One guest is led downstairs, the others leave when the owner comes. */
export default {
  win: [pullPiece('4', 'bg', '8'), drag('sits3', 'scrollViewUI'), ...stripSolution(texts).win],
};
