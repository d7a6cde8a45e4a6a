/*
 * Plays the level through with both clocks, in an order that keeps the needs in index.ts: 5 comes
 * before 6, and 6 before 8 and 9.
 */
import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  // Every thing meets the wrong clock first.
  win: [
    ...bring('new', 2, 1, 4, 3),
    ...bring('old', 4, 3, 1),
    ...bring('new', 2),
    ...bring('old', 2),
    ...[5, 6, 7, 8, 9].flatMap((thing) => [...bring('old', thing), ...bring('new', thing)]),
  ],
} satisfies Solution;
