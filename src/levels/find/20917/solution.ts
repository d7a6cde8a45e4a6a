import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 3, 4, 5, 6, 7, 8, 9, 10, 12, 2),
    seek('rags', [swipe('rags', 120, 0, 0.3)]),
    wait(0.6),
    ...seekAll(11),
  ],
} satisfies Solution;
