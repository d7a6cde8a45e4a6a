import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(4, 5, 6, 10, 11, 12, 13, 14, 15, 16),
    seek('smoveNode2', [swipe('smoveNode2', 0, -90, 0.3)]),
    wait(0.3),
    ...seekAll(7),
    seek('smoveNode', [swipe('smoveNode', 70, 0, 0.3)]),
    wait(0.3),
    ...seekAll(8),
  ],
} satisfies Solution;
