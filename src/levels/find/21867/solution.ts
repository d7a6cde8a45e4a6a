import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 4, 6, 7, 8, 9, 10, 11, 12),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.6),
    ...seekAll(3, 5),
  ],
} satisfies Solution;
