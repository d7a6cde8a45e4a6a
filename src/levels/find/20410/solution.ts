import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 5, 6, 8, 9, 10, 11, 12),
    seek('btnClick_tvShow'),
    wait(0.4),
    ...seekAll(7),
    seek('lianzi', [swipe('lianzi', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(4),
  ],
} satisfies Solution;
