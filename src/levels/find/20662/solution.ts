import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('8_touchShowNode'),
    wait(1),
    seek('laptopBag'),
    wait(0.4),
    ...seekAll(4, 5, 6, 7, 9),
    seek('printer'),
    wait(0.8),
    ...seekAll(11, 12),
    seek('baobao'),
    wait(0.3),
    ...seekAll(2, 8, 3),
    seek('badge', [swipe('badge', -90, 0, 0.3)]),
    wait(0.4),
    seek('boss', [tap('boss', { at: [0, 300] })]),
    wait(1.5),
    ...seekAll(13),
    wait(2),
    seek('driver'),
    wait(1.5),
    seek('boss', [tap('boss', { at: [0, 300] })]),
  ],
} satisfies Solution;
