import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 5, 6, 8, 9, 10, 11, 12),
    seek('tv'),
    wait(0.4),
    tap('btnClick_tvShow'),
    wait(1.2),
    seek('lianzi', [swipe('lianzi', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(4),
  ],
} satisfies Solution;
