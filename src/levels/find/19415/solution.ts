import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 4, 5, 6, 7, 8, 9, 12),
    seek('shudui', [swipe('shudui', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(3),
    seek('tizi', [swipe('tizi', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(10),
    seek('diqiu', [swipe('diqiu', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(11),
  ],
} satisfies Solution;
