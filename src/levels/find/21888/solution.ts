/*
 * Plays the level through to its win. The order follows the needs in index.ts: the badge goes
 * before 10, the balloon before 1, and 1 before 5.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Swipes outrun the way their rules ask, 70 or 80 against 40 and 90 against 50, and the hold lasts
 * 0.8 against 0.4.
 */
export default {
  win: [
    ...seekAll(3),
    wait(0.8),
    seek('3_touchShowNode', [tap('3_touchShowNode', { hold: 0.8 })]),
    ...seekAll(5),
    wait(0.8),
    ...seekAll(6, 9),
    seek('rope'),
    wait(1),
    seek('rope', [swipe('rope', 70, 0, 0.3)]),
    seek('badge'),
    wait(1),
    seek('badge', [swipe('badge', 0, -80, 0.3)]),
    wait(0.4),
    ...seekAll(10),
    seek('101', [drag('101', 'node_girl')]),
    wait(0.6),
    ...seekAll(1, 5),
    seek('ruler'),
    wait(0.8),
    seek('ruler', [drag('ruler', 'thing9')]),
    seek('102', [swipe('102', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(2),
    seek('img_2'),
    wait(0.8),
    seek('cloud', [swipe('cloud', -70, 0, 0.3)]),
    wait(1.2),
    seek('img_2'),
    wait(0.3),
    ...seekAll(4),
  ],
} satisfies Solution;
