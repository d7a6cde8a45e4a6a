/*
 * Pulls the calls in the order of CALLS, waiting 1.8 after each.
 */
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import { type Solution, wait } from '../../../common/level/moves.ts';
import { CALLS } from './calls.ts';

export default { win: CALLS.flatMap((id) => [pullPiece(String(id), 'bg'), wait(1.8)]) } satisfies Solution;
