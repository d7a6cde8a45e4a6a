import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** His fringe is too long for small print. */
export default { win: [pullPiece('1', 'bg', '9'), ...stripSolution(texts).win] } satisfies Solution;
