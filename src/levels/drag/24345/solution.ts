/*
 * Brings `old` and `new` by turns until both have been to all ten things, then waits and drags
 * `his` to `girl`.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('old', 3),
    ...bring('new', 2, 1),
    ...bring('old', 8, 10, 1),
    ...bring('new', 8, 10, 2, 3, 4),
    ...bring('old', 6, 7, 2, 3, 4),
    ...bring('new', 5, 6, 7),
    ...bring('old', 9, 5),
    ...bring('new', 9),
    wait(4),
    drag('his', 'girl'),
  ],
} satisfies Solution;
