/*
 * Plays the level through as a list of moves. The step dim looks at the level when its turn comes:
 * while 'dark' is not active it presses the switch, waits a second and looks again, three presses
 * at most.
 */
import { depends, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/** The first time one is only warned. */
const dim = (left = 3): Move =>
  depends((level) => (!left || level.find('dark')?.active ? [] : [seek('switch'), wait(1), dim(left - 1)]));

/**
 * The glow starts inactive in the scene, so it is sought only after dim, and umbrellaCat is sought
 * once before the dark and once in it.
 */
export default {
  win: [
    ...seekAll(4, 5, 7, 10, 12),
    seek('6_touchShowNode'),
    wait(1),
    seek('bu', [swipe('bu', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(8),
    seek('xiang'),
    wait(0.3),
    ...seekAll(2),
    seek('umbrellaCat'),
    wait(1),
    dim(),
    seek('umbrellaCat'),
    wait(1),
    seek('glow'),
    wait(1),
    ...seekAll(1, 6, 9),
  ],
} satisfies Solution;
