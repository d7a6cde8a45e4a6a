/*
 * Plays the level to its win, with waits between the steps. The order matters near the end: `102`
 * is swiped 80 along y before 5 is sought, and `101` 80 along x before 7, since both finds start
 * hidden.
 */
import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    // What everybody takes first is the light by which the rest is found.
    tap('1_touchShowNode'),
    wait(1.5),
    ...seekAll(12),
    wait(1),
    seek('classmate'),
    wait(1),
    ...seekAll(4),
    wait(1),
    seek('uncle'),
    wait(1),
    ...seekAll(8, 12, 4, 6, 10, 9, 11, 2),
    seek('102', [swipe('102', 0, -80, 0.3)]),
    wait(0.4),
    ...seekAll(5),
    seek('101', [swipe('101', 80, 0, 0.3)]),
    wait(0.7),
    ...seekAll(7),
    wait(0.6),
    ...seekAll(3, 1),
  ],
} satisfies Solution;
