/*
 * Plays the level to its end in an order that its needs allow.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The scissors, 7, come first because all other couples need them. Then 9 goes before 4 and 10,
 * and 4 before 5.
 */
export default {
  win: [
    seek('2_touchShowNode'),
    wait(1),
    ...seekAll(7, 2),
    seek('4_touchShowNode'),
    wait(1),
    seek('10_touchShowNode'),
    wait(1),
    ...seekAll(9, 4, 8),
    seek('1_touchShowNode'),
    wait(1),
    seek('yarn', [drag('yarn', 'a1')]),
    wait(1),
    ...seekAll(1, 6, 5, 11, 10, 3),
    seek('denglong', [swipe('denglong', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(12),
  ],
} satisfies Solution;
