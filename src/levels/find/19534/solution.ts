import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 3, 4, 5, 6, 7, 9, 10, 11, 12),
    seek('bu', [swipe('bu', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(8),
    seek('xiang'),
    wait(0.3),
    ...seekAll(2),
  ],
} satisfies Solution;
