/*
 * Gives one winning order and one losing one. Every id from 1 to 10 meets both tokens, and the
 * last to arrive is the one that wants names in index.ts; 11 is the trap.
 */
import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('old', 2),
    ...bring('new', 1, 3, 4),
    ...bring('old', 6, 7, 10, 1, 3, 4),
    ...bring('new', 5, 6, 7, 10, 2),
    ...bring('old', 8, 9, 5, 2),
    ...bring('new', 8, 9),
  ],
  lose: [bring('old', 11)],
} satisfies Solution;
