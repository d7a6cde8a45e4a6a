/*
 * Plays the level in the order its `needs` demand: 1 before the buoy, the gull before 8, the burp
 * before 7, 9, 2, 4 and 5, the fish before 6.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('token1', 'area_7'),
    wait(1),
    ...spend(1, 3),
    tap('gull'),
    wait(4),
    ...spend(8, 10, 12),
    drag('buoy', 'mouth'),
    wait(3),
    ...spend(7, 9, 2, 4, 5),
    drag('fish', 'part_6'),
    wait(4),
    ...spend(6, 11),
  ],
} satisfies Solution;
