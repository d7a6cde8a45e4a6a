import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** A mirror for whoever looks in at the window. */
export default { win: [pullPiece('9', 'bg', '15'), ...stripSolution(texts).win] } satisfies Solution;
