/*
 * Plays the back room to a win: each cover goes before the find under it, and 5, 7, 9 and 10 wait
 * for 8.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The early taps on 9, 4 and 6 only bring remarks. The swipes of 60 and 120 outdo the 30 and 24
 * the rules ask for.
 */
export default {
  win: [
    ...seekAll(1),
    seek('9_touchShowNode'),
    wait(2),
    seek('102_touchShowNode'),
    ...seekAll(2),
    seek('103_touchShowNode'),
    ...seekAll(3),
    seek('104_touchShowNode', [swipe('104_touchShowNode', 0, 60)]),
    wait(0.4),
    seek('4_touchShowNode'),
    wait(2),
    seek('4_touchShowNode', [drag('4_touchShowNode', '2_touchShowNode')]),
    wait(1),
    seek('108_touchShowNode', [swipe('108_touchShowNode', -120, 0)]),
    wait(0.4),
    ...seekAll(8, 5, 7, 9, 10),
    seek('6_touchShowNode'),
    wait(2),
    seek('cloth', [drag('cloth', '6_touchShowNode')]),
  ],
} satisfies Solution;
