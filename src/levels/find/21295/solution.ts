/*
 * Plays the shop to its end, trying a tap on most movable things before moving them.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Each change comes before the find that needs it. The swipes go past the rules' limits: 60 where
 * the leg asks for 30, and 90 where the cupboard asks for 60.
 */
export default {
  win: [
    seek('exact'),
    wait(1),
    seek('snail'),
    wait(1),
    seek('snail', [drag('snail', 'exact')]),
    wait(0.5),
    ...seekAll(1, 3, 5, 6),
    seek('2_touchShowNode'),
    seek('leg', [swipe('leg', 60, 0, 0.3)]),
    wait(0.6),
    ...seekAll(2),
    seek('bird'),
    wait(0.5),
    seek('bird', [drag('bird', 'price')]),
    wait(0.8),
    ...seekAll(4),
    seek('guizi1', [swipe('guizi1', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(7, 8, 9, 10, 11, 12),
  ],
} satisfies Solution;
