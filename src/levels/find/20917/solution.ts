import { type Solution, swipe } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 3, 4, 5, 6, 7, 8, 9, 10, 12, 2),
    seek('101_touchShowNode', [swipe('101_touchShowNode', -112, 0, 0.4)]),
    ...seekAll(11),
  ],
} satisfies Solution;
