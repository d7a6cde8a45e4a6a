/*
 * Wins by spending 7 before the torch, the torch before 6, and 12 before dressing bai.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...spend(4, 11, 2, 10, 3, 8, 5, 10, 7),
    wait(1),
    tap('torch'),
    wait(2),
    ...spend(6, 9, 1, 12),
    wait(5),
    drag('new_10', 'bai'),
  ],
} satisfies Solution;
