/*
 * Plays the five courses that need nothing, then brings tea, then the iron.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/**
 * Tea has to come before 2, 3, 5, 8 and 11, and the iron before 10, as the needs of the level
 * demand. A wait follows both thermos moves.
 */
export default {
  win: [
    ...spend(1, 4, 6, 7, 9),
    drag('thermos', 'grandma'),
    wait(3),
    ...spend(2, 3, 5, 8, 11),
    drag('thermos', 'part_10'),
    wait(5),
    ...spend(10),
  ],
} satisfies Solution;
