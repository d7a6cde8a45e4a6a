/*
 * Plays the level through, digging only after the finds that open the ground.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The shovel's pause and moves add up to 0.89 seconds, so the wait outlasts them.
 */
const dig = (id: number) => [drag('shovel', `di${id}`), wait(1.3), seek(`${id}_touchShowNode`)];

/**
 * Hole 4 needs find 10, 6 needs 4, 12 needs 5, and find 11 needs 2.
 */
export default {
  win: [seek('di1'), wait(2.5), ...seekAll(7, 3, 5, 8, 10, 9), ...[2, 4, 6, 12].flatMap(dig), ...seekAll(11)],
} satisfies Solution;
