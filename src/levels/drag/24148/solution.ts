/*
 * Lists the moves that win the level, in order, with waits between them; the gift goes to the
 * bride after the last spend.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    wait(14),
    drag('token10', 'area_1'),
    wait(1),
    ...spend(2, 7, 1),
    drag('token5', 'area_8'),
    wait(1),
    ...spend(10, 3),
    wait(1),
    tap('new_3'),
    wait(5),
    ...spend(8, 6, 4, 5, 9),
    wait(2),
    drag('gift', 'bride'),
    wait(8),
    tap('new_10'),
  ],
} satisfies Solution;
