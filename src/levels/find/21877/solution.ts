/*
 * Plays the level to its win, and on the way also tries moves before their conditions are met.
 */
import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 2, 8 and 4 are each sought once too early, before 1, the tail and the wife. The hold of
 * 0.9 outlasts the 0.7 that bubble 6 asks for.
 */
export default {
  win: [
    seek('2_touchShowNode'),
    wait(1),
    ...seekAll(1, 2, 3, 6),
    wait(1),
    seek('6_touchShowNode', [tap('6_touchShowNode', { hold: 0.9 })]),
    seek('8_touchShowNode'),
    wait(1),
    seek('tailTip'),
    wait(0.4),
    ...seekAll(8),
    seek('9_touchShowNode'),
    wait(0.6),
    ...seekAll(9, 4),
    wait(1),
    seek('wife'),
    wait(1),
    ...seekAll(4, 7),
    seek('101', [swipe('101', 0, 120, 0.3)]),
    wait(0.3),
    seek('105'),
    wait(0.3),
    ...seekAll(5),
    seek('108', [tap('108', { times: 2 })]),
    wait(0.5),
    ...seekAll(10),
  ],
} satisfies Solution;
