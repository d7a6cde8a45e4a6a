import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41),
    seek('smoveNode', [swipe('smoveNode', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(42),
  ],
} satisfies Solution;
