/*
 * Three batches of tokens are spent in a fixed order, divided by taps and short waits.
 */
import { type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    wait(5),
    ...spend(2, 5, 6, 3, 4),
    tap('fan'),
    wait(1),
    ...spend(9, 8),
    tap('part_7'),
    wait(1),
    ...spend(7, 1, 10),
  ],
} satisfies Solution;
