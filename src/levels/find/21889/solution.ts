import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 6, 8, 9, 10, 11, 12),
    seek('102', [swipe('102', 0, -80, 0.3)]),
    wait(0.4),
    ...seekAll(5),
    seek('101', [swipe('101', 80, 0, 0.3)]),
    wait(0.7),
    ...seekAll(7),
  ],
} satisfies Solution;
