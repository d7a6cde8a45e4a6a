import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token11', 'area_8'), wait(0.5), ...spend(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11)],
} satisfies Solution;
