/*
 * Plays the level through as one ordered list of moves, with waits between the groups.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Order matters around the tin: find 9 starts hidden in the scene at the tin's own spot, so `tin`
 * is sought before it.
 */
export default {
  win: [
    seek('8_touchShowNode'),
    wait(1),
    ...seekAll(3),
    wait(1),
    seek('banana', [drag('banana', '8_touchShowNode')]),
    wait(1),
    ...seekAll(2),
    wait(1),
    seek('5_touchShowNode'),
    wait(0.6),
    seek('peel', [drag('peel', '5_touchShowNode')]),
    wait(1),
    seek('mum', [drag('chick', 'mum')]),
    wait(1),
    ...seekAll(6, 7, 1, 11),
    seek('4_touchShowNode', [swipe('4_touchShowNode', 0, 90, 0.3)]),
    wait(0.5),
    seek('tin'),
    wait(0.4),
    ...seekAll(9, 12),
  ],
} satisfies Solution;
