/*
 * Plays the level through, trying blocked things before the ones they need.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/**
 * The tries on 5, 4, 6, 7 and 8 come too early; 14 then opens 8, 7, 6 and 4 in turn, and 1 opens
 * 5.
 */
export default {
  win: [wait(8), ...spend(5, 4, 6, 7, 8, 14, 8, 7, 6, 4, 1, 5, 10, 9, 11, 12, 2, 3)],
} satisfies Solution;
