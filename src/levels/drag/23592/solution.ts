import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Who is suspected first, and in whom the heart is soft. */
export default {
  win: [pullPiece('9', 'bg', '1'), pullPiece('8', 'bg', '1'), pullPiece('6', 'bg', '7'), ...stripSolution(texts).win],
} satisfies Solution;
