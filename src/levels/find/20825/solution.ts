/*
 * Plays the classroom through as one list of moves, taking covers away before seeking what is
 * under them.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * `men1` comes before `dinoMum`, who starts inactive, and 12, which starts hidden. The waits leave
 * time for what each move sets going.
 */
export default {
  win: [
    seek('towel', [swipe('towel', 110, 0, 0.3)]),
    wait(0.3),
    ...seekAll(3),
    wait(1.5),
    seek('dino', [tap('dino', { at: [-165, 520] })]),
    wait(1.5),
    seek('tail'),
    wait(1.5),
    ...seekAll(3, 1, 2, 4, 5, 6, 7, 9, 8, 11),
    seek('drumstick'),
    wait(1),
    seek('drumstick', [drag('drumstick', '9_touchShowNode')]),
    wait(0.6),
    seek('men1'),
    wait(2.5),
    seek('dinoMum', [tap('dinoMum', { at: [0, 330] })]),
    wait(1.5),
    ...seekAll(12),
  ],
} satisfies Solution;
