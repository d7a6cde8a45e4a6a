/*
 * Wins after detours: each thing first gets the token it does not want, or comes before what it
 * needs.
 */
import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

/**
 * 25 and 28 are tried before 31 is new, so both are repeated later.
 */
export default {
  win: [
    ...bring('new', 4, 5, 10, 21, 22, 23),
    ...bring('old', 26, 27, 29, 30, 31),
    ...bring('old', 4, 5, 10, 21, 22, 23),
    ...bring('new', 25, 28, 31),
    ...bring('old', 28),
    ...bring('new', 28),
    ...bring('old', 25),
    ...bring('new', 25, 26, 27, 29, 30),
  ],
} satisfies Solution;
