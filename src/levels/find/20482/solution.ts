import { type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [...seekAll(1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12), seek('tong'), wait(0.4), ...seekAll(9)],
} satisfies Solution;
