/*
 * Plays the level through to its win as one flat list of moves.
 */
import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The blanket is swiped last, when the other eleven are found; only 12 remains.
 */
export default {
  win: [
    ...seekAll(2),
    seek('1_touchShowNode'),
    wait(1),
    ...seekAll(10, 6, 4, 9, 11),
    seek('moon'),
    wait(1),
    ...seekAll(1, 3, 5),
    wait(4),
    ...seekAll(7, 8),
    seek('beizi', [swipe('beizi', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(12),
  ],
} satisfies Solution;
