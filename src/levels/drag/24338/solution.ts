/*
 * Holds a winning run, which leaves 1 to 5 old and 6 to 10 new.
 */
import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

/**
 * Each bring is spread into one flat list for win, while lose holds whole runs.
 */
export default {
  win: [
    ...bring('old', 5),
    ...bring('new', 1, 2, 4, 3, 5),
    ...bring('old', 6, 7, 8, 9, 1, 2, 4),
    ...bring('new', 3, 5),
    ...bring('old', 3, 5, 8, 10),
    ...bring('new', 6, 8, 7),
    ...bring('old', 8),
    ...bring('new', 8, 9, 10),
  ],
  lose: [bring('old', 11)],
} satisfies Solution;
