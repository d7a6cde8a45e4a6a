/*
 * Plays the level through once, with one drag before `spend` takes over.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/**
 * `area_2` gets `token1` first, and comes up again tenth in `spend`.
 */
export default {
  win: [drag('token1', 'area_2'), wait(0.5), ...spend(8, 1, 11, 16, 9, 7, 10, 14, 12, 2, 15, 3, 4, 5, 6, 13)],
} satisfies Solution;
