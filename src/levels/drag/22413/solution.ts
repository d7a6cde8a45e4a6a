import { pullPiece } from '../../../common/drag/stripSolution.ts';
import { type Solution, wait } from '../../../common/level/moves.ts';

const FAMILY = [1, 2, 5, 10, 3, 6, 7, 8, 4, 9, 12, 11, 13];

/** From the top of the family down; whoever sat there waits until it is their turn. */
export default {
  win: FAMILY.flatMap((id) => [pullPiece(String(id), 'bg', String(id)), wait(0.6)]),
} satisfies Solution;
