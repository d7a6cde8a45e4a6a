/*
 * Plays the level to its win: the drag onto area_5 and the twist of the hands come first, then the
 * bring calls name ids 1 to 11 once for each token.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';
import { twist } from '../../../common/level/moves.ts';

export default {
  win: [
    wait(3),
    drag('old', 'area_5'),
    wait(1),
    twist('hands'),
    wait(2),
    ...bring('new', 1, 3, 4, 5, 6),
    ...bring('old', 4, 7, 8, 9, 10),
    ...bring('old', 1, 3, 5, 6),
    ...bring('new', 2),
    ...bring('old', 2, 11),
    ...bring('new', 7, 8, 9, 10, 11),
  ],
} satisfies Solution;
