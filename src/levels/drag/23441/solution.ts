import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Nobody in curlers wants scissors. */
export default { win: [pullPiece('5', 'bg', '2'), ...stripSolution(texts).win] } satisfies Solution;
