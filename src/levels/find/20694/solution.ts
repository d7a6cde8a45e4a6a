/*
 * Plays the level from the first tap to the last drag, with waits between steps that change the
 * scene.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { lookAt } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The cloth is tapped before find 9 is looked for, because that find starts hidden.
 */
export default {
  win: [
    tap('6_touchShowNode'),
    wait(1),
    ...lookAt(4, 1, 4, 5, 8, 2, 7, 10, 12, 3),
    tap('11_touchShowNode'),
    wait(1),
    tap('6_touchShowNode'),
    wait(1),
    tap('cloth'),
    wait(0.3),
    ...lookAt(9, 2),
    tap('6_touchShowNode'),
    wait(0.4),
    tap('sugar'),
    wait(3),
    seek('lump', [drag('lump', 'hall')]),
  ],
} satisfies Solution;
