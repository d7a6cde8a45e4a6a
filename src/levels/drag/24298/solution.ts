import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('lolly', 'snowman'),
    wait(2),
    drag('token9', 'area_2'),
    wait(1),
    ...spend(1, 3, 2, 6, 4, 5, 8, 7, 9),
    drag('lolly', 'baker'),
  ],
} satisfies Solution;
