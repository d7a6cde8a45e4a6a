/*
 * Its win tries piece 1 at place 6 first, then follows stripSolution's moves.
 */
import type { Solution } from '../../../common/contract.ts';
import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

export default { win: [pullPiece('1', 'bg', '6'), ...stripSolution(texts).win] } satisfies Solution;
