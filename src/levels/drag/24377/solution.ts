import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [drag('token2', 'area_6'), wait(1), ...spend(7, 4, 10, 6, 8, 3, 11, 5, 12, 9, 2, 1)],
} satisfies Solution;
