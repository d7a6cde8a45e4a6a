/*
 * Plays one winning order: tears before 12, 12 before 11, the notice before 7, 5, 6 and 13, the
 * glass last.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('token1', 'area_5'),
    wait(1),
    ...spend(2, 4, 8, 3, 9, 10),
    drag('drops', 'part_12'),
    wait(4),
    ...spend(12, 11),
    drag('notice', 'guo'),
    wait(3),
    ...spend(7, 5, 6, 1, 13),
    wait(2),
    drag('glass', 'begs'),
  ],
} satisfies Solution;
