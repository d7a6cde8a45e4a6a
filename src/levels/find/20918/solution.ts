/*
 * Plays the level from start to end as one ordered list of moves, with waits in between.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The carton is dragged twice, first to the dog and then to the cat. Find 5 has no seekAll entry;
 * the bone at its spot goes to the dog.
 */
export default {
  win: [
    ...seekAll(2, 9),
    seek('corner'),
    wait(1),
    seek('pad'),
    wait(0.4),
    ...seekAll(7),
    seek('4_touchShowNode'),
    wait(1),
    seek('carton', [drag('carton', 'dog')]),
    wait(1),
    seek('bone', [drag('bone', 'dog')]),
    wait(1),
    ...seekAll(4),
    seek('carton', [drag('carton', 'cat')]),
    wait(0.5),
    ...seekAll(8, 10, 6, 3, 11),
    seek('ball'),
    wait(2.6),
    ...seekAll(1),
    seek('101_touchShowNode', [swipe('101_touchShowNode', -112, 0, 0.4)]),
    wait(0.5),
    ...seekAll(12),
  ],
} satisfies Solution;
