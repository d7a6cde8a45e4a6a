/*
 * Plays the level through to its win as one ordered list, named targets and numbered finds taking
 * turns, with waits between them.
 */
import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 8, 9, 7, 4, 5 and 6 go in that order.
 */
export default {
  win: [
    seek('1_touchShowNode'),
    wait(1),
    seek('diver'),
    wait(1),
    ...seekAll(1),
    ...seekAll(2, 3),
    seek('clown'),
    wait(1),
    seek('dinosaur'),
    wait(1),
    ...seekAll(8, 9, 7, 4, 5, 6),
    seek('feet'),
    wait(1),
    seek('left'),
    wait(1.5),
    seek('bujing', [swipe('bujing', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(10),
    seek('xiangzi'),
    wait(0.3),
    ...seekAll(12),
  ],
} satisfies Solution;
