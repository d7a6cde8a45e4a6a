/*
 * Plays the level to its win, with some tries along the way that do not solve anything yet, such
 * as tapping the cloud.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Find 1 precedes `cloud2` because finding it brings that cloud out. The wait of 2.5 outlasts the
 * rain's timed steps, about 1.55.
 */
export default {
  win: [
    seek('7_touchShowNode'),
    wait(1),
    seek('legs', [swipe('legs', 0, 70)]),
    wait(0.4),
    ...seekAll(12),
    seek('cloud'),
    wait(1),
    seek('cloud', [drag('cloud', 'yanLi')]),
    wait(1),
    seek('cloud', [drag('cloud', 'snail')]),
    wait(2.5),
    ...seekAll(1),
    wait(2),
    seek('cloud2', [drag('cloud2', 'snail')]),
    wait(1),
    seek('cloud2', [drag('cloud2', '10_touchShowNode')]),
    wait(1.5),
    ...seekAll(3, 5, 6, 7, 8, 9, 10, 11),
    seek('trash'),
    wait(0.3),
    ...seekAll(4),
    seek('window'),
    wait(0.3),
    ...seekAll(2),
  ],
} satisfies Solution;
