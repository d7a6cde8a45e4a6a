/*
 * Plays the level through to its win, sealed finds last.
 */
import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 1 and 5 are touched early, while still sealed. The five sealed ones need 11, which lies
 * under the rags.
 */
export default {
  win: [
    seek('1_touchShowNode'),
    wait(1),
    ...seekAll(2, 6, 12),
    seek('5_touchShowNode'),
    wait(1),
    ...seekAll(8, 9, 10),
    seek('rags', [swipe('rags', 120, 0, 0.3)]),
    wait(0.6),
    ...seekAll(11),
    wait(1.5),
    ...seekAll(1, 5, 7, 4, 3),
  ],
} satisfies Solution;
