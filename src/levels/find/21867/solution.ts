import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2),
    wait(1),
    ...seekAll(4, 6, 7, 9, 10, 8, 10, 11, 12, 2),
    seek('dry'),
    wait(1),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.6),
    ...seekAll(3, 5),
    wait(1),
    seek('dry'),
    wait(1),
    ...seekAll(5, 1),
  ],
} satisfies Solution;
