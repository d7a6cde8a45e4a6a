import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 6, 7, 8, 9),
    seek('101', [swipe('101', 0, 120, 0.3)]),
    wait(0.3),
    seek('105'),
    wait(0.3),
    ...seekAll(5),
    seek('108', [tap('108', { times: 2 })]),
    wait(0.5),
    ...seekAll(10),
  ],
} satisfies Solution;
