import { type Solution, swipe } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 6),
    seek('visor', [swipe('visor', 0, 120)]),
    ...seekAll(3, 5, 10, 4, 9, 8),
    seek('roller', [swipe('roller', -120, 0)]),
    seek('weed', [swipe('weed', 120, 0)]),
  ],
} satisfies Solution;
