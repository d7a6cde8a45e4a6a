import { type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/** He sees the television, until the cat sits on the other side. */
export default {
  win: [
    ...spend(2, 1, 9, 10),
    tap('cat'),
    wait(0.8),
    ...spend(10, 7),
    tap('cat'),
    wait(0.8),
    ...spend(2, 3, 4),
    tap('cat'),
    wait(0.8),
    ...spend(5, 6, 8),
  ],
  lose: [spend(11)],
} satisfies Solution;
