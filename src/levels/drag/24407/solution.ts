import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    drag('token1', 'area_2'),
    wait(0.5),
    ...spend(8, 1),
    wait(12),
    ...spend(11, 16),
    wait(5),
    ...spend(14, 12, 2),
    wait(5),
    ...spend(3, 5, 6, 13),
  ],
} satisfies Solution;
