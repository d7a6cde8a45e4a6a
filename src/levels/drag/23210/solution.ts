import { type Solution, tap } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/** He sees the television, until the cat sits on the other side. */
export default {
  win: [...spend(2, 1, 9, 10, 7), tap('cat'), ...spend(2, 3, 4, 5, 6, 8)],
  lose: [spend(11)],
} satisfies Solution;
