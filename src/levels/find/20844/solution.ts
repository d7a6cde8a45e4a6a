/*
 * Plays the sick room to its end, the plain excuses first and the lid last, because the rules keep
 * 11 locked until the others are found.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * 6 goes before 4, 5 before 7, and 1 before 9 and 12, as the rules demand.
 */
export default {
  win: [
    ...seekAll(1, 6, 4, 5, 7, 9, 10, 12),
    seek('3_touchShowNode'),
    wait(1),
    seek('fries'),
    wait(1),
    seek('fries', [drag('fries', '3_touchShowNode')]),
    wait(0.6),
    seek('2_touchShowNode'),
    wait(1),
    seek('2_touchShowNode', [swipe('2_touchShowNode', -70, 0, 0.3)]),
    wait(0.6),
    seek('beizi', [swipe('beizi', 0, -120)]),
    wait(0.3),
    ...seekAll(8),
    seek('lid'),
    wait(1.5),
    seek('lianzi', [swipe('lianzi', 120, 0)]),
    wait(0.3),
    ...seekAll(11),
    wait(2),
    seek('lid', [drag('lid', 'thing11')]),
  ],
} satisfies Solution;
