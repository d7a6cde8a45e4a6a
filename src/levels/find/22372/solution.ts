import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(1, 4, 5, 6, 7, 8, 9, 10, 11, 12),
    seek('13'),
    seek('smoveNodeTV', [swipe('smoveNodeTV', 0, 90, 0.3)]),
    wait(0.4),
    ...seekAll(2),
  ],
} satisfies Solution;
