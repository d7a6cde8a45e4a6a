/*
 * Plays the level to its end as one ordered list of moves, with waits between the steps that
 * change the scene.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Order matters: smoveNode is swiped 70 aside before 8 is sought, and bucket goes onto 13 before
 * 16 and 15.
 */
export default {
  win: [
    seek('flat'),
    wait(1),
    seek('flat', [swipe('flat', 0, 80, 0.3)]),
    wait(0.5),
    ...seekAll(10),
    wait(1),
    ...seekAll(4, 5, 10, 6, 7, 11, 14),
    seek('13_touchShowNode'),
    wait(0.4),
    tap('sandNear'),
    wait(1),
    seek('smoveNode', [swipe('smoveNode', 70, 0, 0.3)]),
    wait(0.3),
    ...seekAll(8),
    seek('12_touchShowNode'),
    wait(1),
    seek('16_touchShowNode'),
    wait(1),
    seek('bucket', [drag('bucket', '13_touchShowNode')]),
    wait(1.5),
    ...seekAll(16, 15),
    seek('12_touchShowNode'),
    wait(0.3),
    tap('xian'),
  ],
} satisfies Solution;
