import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(2, 3, 4, 5, 6, 7, 8, 10, 11, 12),
    seek('101', [swipe('101', 0, 60, 0.3)]),
    wait(1.2),
    ...seekAll(1),
    seek('109', [swipe('109', 0, 60, 0.3)]),
    wait(0.4),
    ...seekAll(9),
  ],
} satisfies Solution;
