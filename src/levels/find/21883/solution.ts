import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 3, 5, 6, 7, 8, 9, 10, 11, 21),
    seek('102_touchShowNode', [swipe('102_touchShowNode', 90, 0, 0.3)]),
    wait(0.3),
    ...seekAll(2),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(4),
  ],
} satisfies Solution;
