import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    // The lamp is the first thing that strikes one, and it sleeps by day.
    ...seekAll(4),
    wait(1),
    ...seekAll(3, 6, 2, 11, 10, 8, 5, 7, 4, 12),
    seek('101', [swipe('101', 0, 60, 0.3)]),
    wait(1.2),
    ...seekAll(1),
    seek('109', [swipe('109', 0, 60, 0.3)]),
    wait(0.4),
    ...seekAll(9),
  ],
} satisfies Solution;
