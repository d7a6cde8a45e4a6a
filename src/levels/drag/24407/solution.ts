import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token1', 'area_2'), wait(0.5), ...spend(16, 8, 1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 13, 14, 15)],
} satisfies Solution;
