/*
 * Exports the winning moves: token11 goes to area_2, then to area_1, before spend plays out a
 * fixed order.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('token11', 'area_2'),
    wait(0.5),
    drag('token11', 'area_1'),
    wait(0.5),
    ...spend(10, 2, 3, 8, 1, 7, 9, 11, 4, 5, 6),
  ],
} satisfies Solution;
