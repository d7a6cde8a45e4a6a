import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

const [first, ...others] = stripSolution(texts).win;

/** Nobody of the company takes the paddle, and two on one side are too many. */
export default {
  win: [pullPiece('4', 'bg', '15'), ...(first ? [first] : []), pullPiece('2', 'bg'), ...others],
} satisfies Solution;
