import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Who throws a shadow is no ghost. */
export default { win: [pullPiece('15', 'bg', '14'), ...stripSolution(texts).win] } satisfies Solution;
