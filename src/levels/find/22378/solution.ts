/*
 * Plays the sick room through in an order that its rules and needs accept.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The first drag comes before 8 is found and cannot count; the second can. Likewise 9 has to come
 * before 5.
 */
export default {
  win: [
    ...seekAll(3, 1),
    seek('box'),
    wait(1),
    seek('box', [drag('box', 'scales')]),
    wait(1),
    ...seekAll(8),
    seek('box', [drag('box', 'scales')]),
    wait(1.5),
    ...seekAll(2, 4, 6, 7),
    seek('smoveNode', [swipe('smoveNode', 120, 0, 0.3)]),
    seek('smoveNode2', [swipe('smoveNode2', 0, -90, 0.3)]),
    seek('door', [swipe('door', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(9, 5, 11, 12),
  ],
} satisfies Solution;
