import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token10', 'area_7'), wait(0.5), ...spend(13, 8, 1, 2, 3, 4, 11, 5, 6, 7, 9, 10, 12)],
} satisfies Solution;
