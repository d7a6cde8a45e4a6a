import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('lolly', 'snowman'), wait(2), ...spend(1, 2, 3, 4, 5, 6, 7, 8, 9), drag('lolly', 'baker')],
} satisfies Solution;
