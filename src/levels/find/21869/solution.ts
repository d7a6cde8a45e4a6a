import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 3, 4, 5, 6, 7, 9, 10, 11),
    seek('haibao', [swipe('haibao', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(8),
    seek('12_touchShowNode'),
    wait(0.3),
    tap('xian'),
  ],
} satisfies Solution;
