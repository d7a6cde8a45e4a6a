import { type Solution, wait } from '../../../common/contract.ts';
import { fetchAll } from '../../../common/drag/followSolution.ts';

/** The lawn moves on with the bouquet, and some are hit by it without being brought. */
export default {
  win: fetchAll(
    Array.from({ length: 14 }, (_, i) => i + 1),
    1,
  ).flatMap((move) => [move, wait(1)]),
} satisfies Solution;
