import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 4, 5, 6, 7, 9, 10, 12),
    seek('bu', [swipe('bu', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(8),
    seek('xiang'),
    wait(0.3),
    ...seekAll(2),
    seek('umbrellaCat'),
    wait(1),
    seek('switch'),
    wait(1.5),
    seek('switch'),
    wait(0.5),
    seek('umbrellaCat'),
    wait(1),
    seek('glow'),
  ],
} satisfies Solution;
