import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(3, 5, 6, 7, 8, 9, 10),
    seek('101', [drag('101', 'node_girl')]),
    wait(0.6),
    ...seekAll(1),
    seek('102', [swipe('102', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(2),
    seek('img_2'),
    wait(0.3),
    ...seekAll(4),
  ],
} satisfies Solution;
