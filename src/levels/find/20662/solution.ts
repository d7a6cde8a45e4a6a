import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(3, 4, 5, 6, 7, 8, 9, 10, 11, 12),
    seek('baobao'),
    wait(0.3),
    ...seekAll(2),
    seek('badge', [swipe('badge', -90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(13),
  ],
} satisfies Solution;
