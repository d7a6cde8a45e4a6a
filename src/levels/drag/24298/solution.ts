/*
 * Lists the winning moves in order: the lolly visits the snowman first and the baker last.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('lolly', 'snowman'),
    wait(2),
    drag('token9', 'area_2'),
    wait(1),
    ...spend(3, 2, 6, 5, 4, 8, 7, 1, 9),
    drag('lolly', 'baker'),
  ],
} satisfies Solution;
