import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11),
    seek('101_touchShowNode', [swipe('101_touchShowNode', -112, 0, 0.4)]),
    wait(0.5),
    ...seekAll(12),
  ],
} satisfies Solution;
