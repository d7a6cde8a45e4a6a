/*
 * Wins the level with moves in the order its rules demand, waiting after those that set off longer
 * runs.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Find 10 is tried before 3, which it needs, and sought again afterwards. The bubble must reach
 * the swimmer before 5, the basin and 1.
 */
export default {
  win: [
    seek('10_touchShowNode'),
    wait(1),
    ...seekAll(3, 4, 7, 8, 9, 10, 11),
    seek('full'),
    wait(1),
    seek('full', [drag('full', 'humid')]),
    wait(1),
    seek('beike', [swipe('beike', 0, 90)]),
    wait(1),
    seek('swimmer'),
    wait(1),
    seek('bubble', [drag('bubble', 'swimmer')]),
    wait(2.5),
    wait(0.3),
    ...seekAll(5),
    seek('basin', [drag('basin', 'opens')]),
    wait(1),
    ...seekAll(1),
    seek('rug', [drag('rug', 'rug', { at: [130, 0] })]),
    wait(0.3),
    ...seekAll(2),
  ],
} satisfies Solution;
