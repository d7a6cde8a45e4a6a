/*
 * Twelve pieces go first; the rock must be swiped away before the last three, because 29 needs
 * `rolled`.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [
    drag('bg/1', 'root0/2'),
    wait(0.6),
    ...layPieces(12),
    drag('bg/29,30,31', 'root0/29'),
    wait(0.6),
    swipe('rock', 74, 0, 0.3),
    wait(1),
    ...layPieces(3),
    wait(6),
  ],
} satisfies Solution;
