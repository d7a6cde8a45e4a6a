import { type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek, swipe } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12),
    seek('parasol', [swipe('parasol', 110, 0)]),
    wait(0.4),
    ...seekAll(8),
  ],
} satisfies Solution;
