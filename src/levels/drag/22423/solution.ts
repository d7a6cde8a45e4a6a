/*
 * Lays the pieces in two runs with pauses for the change of light; in between, 29r tries the mop,
 * then goes to root0/29r.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [
    ...layPieces(9),
    wait(4),
    drag('bg/29r', 'mop'),
    wait(0.6),
    drag('bg/29r', 'root0/29r'),
    wait(0.6),
    ...layPieces(7),
    wait(4),
  ],
} satisfies Solution;
