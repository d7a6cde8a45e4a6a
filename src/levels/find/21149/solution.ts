/*
 * Plays the level in the order that BLAMED sets in index.ts.
 */
import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The early tap on 12 cannot count yet, as 12 needs 3.
 */
export default {
  win: [
    ...seekAll(5),
    seek('12_touchShowNode'),
    wait(1.5),
    ...seekAll(7, 8, 9, 6, 10),
    seek('window'),
    wait(0.3),
    ...seekAll(2),
    seek('cloud', [swipe('cloud', -120, 0)]),
    wait(0.5),
    ...seekAll(1),
    seek('trash'),
    wait(0.3),
    ...seekAll(4, 11, 3, 12),
  ],
} satisfies Solution;
