/*
 * Plays the level to a win, tapping several undone things first. Each cover is lifted before its
 * find is sought, and push comes late because its rule needs 6 and 7.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The hold of 0.8 is what takes a cover off; a short tap brings just a remark.
 */
const lift = (cover: string) => [seek(cover, [tap(cover, { hold: 0.8 })]), wait(0.3)];

export default {
  win: [
    seek('8_touchShowNode'),
    wait(1),
    seek('boss'),
    wait(1),
    seek('oneLine'),
    wait(1),
    seek('dirty'),
    wait(1),
    ...seekAll(2, 3, 4, 8),
    ...lift('13_touchShowNodelong'),
    ...seekAll(9),
    ...lift('14_touchShowNodelong'),
    ...seekAll(1),
    ...lift('eyeNode'),
    ...seekAll(5),
    seek('15_touchShowNodelong'),
    wait(0.3),
    seek('15_touchShowNodelong'),
    wait(2),
    seek('dirty', [drag('dirty', '15_touchShowNodelong')]),
    wait(1.3),
    wait(3),
    seek('push', [swipe('push', 120, 0)]),
    wait(0.6),
    ...seekAll(10),
  ],
} satisfies Solution;
