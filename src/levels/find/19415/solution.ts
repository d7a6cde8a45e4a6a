/*
 * Scripts one winning run.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Find 9 is tried before 5, which it needs, and again after it. Then 3 comes before 4, and 12
 * after 2, 4, 5 and 9; 10 is last because it needs all others. The swipes of 90 exceed the
 * required 60.
 */
export default {
  win: [
    ...seekAll(2, 9, 5, 9),
    seek('1_touchShowNode', [swipe('1_touchShowNode', 0, 90, 0.3)]),
    seek('6_touchShowNode', [swipe('6_touchShowNode', 90, 0, 0.3)]),
    seek('7_touchShowNode', [swipe('7_touchShowNode', -90, 0, 0.3)]),
    seek('8_touchShowNode', [drag('cup', '8_touchShowNode')]),
    seek('shudui', [drag('shudui', 'shudui', { at: [230, 90] })]),
    wait(0.5),
    ...seekAll(3, 4, 12),
    seek('tizi', [drag('tizi', 'tizi', { at: [-190, 160] })]),
    wait(0.5),
    seek('diqiu', [drag('diqiu', 'diqiu', { at: [-190, 100] })]),
    wait(0.5),
    ...seekAll(11, 10),
  ],
} satisfies Solution;
