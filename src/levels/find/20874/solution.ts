import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 6, 7, 8, 10, 11),
    seek('baoguo1', [swipe('baoguo1', 0, -60)]),
    wait(0.3),
    ...seekAll(5),
    seek('baoguo2', [swipe('baoguo2', 0, -60)]),
    wait(0.3),
    ...seekAll(9),
    ...seekAll(12),
  ],
} satisfies Solution;
