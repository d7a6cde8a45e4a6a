/*
 * Plays the level through to its win, with a drag and a swipe among the moves.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The fish bites only after find 1; 2 to 7 and 12 need that bite.
 */
export default {
  win: [
    seek('5_touchShowNode'),
    ...seekAll(1, 8, 9, 11),
    seek('wild'),
    wait(1),
    seek('wild', [drag('wild', 'hook')]),
    wait(1),
    ...seekAll(5, 6, 2, 4, 3, 7, 12),
    seek('caocong', [swipe('caocong', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(10),
  ],
} satisfies Solution;
