import { type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [...seekAll(1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12), seek('beike'), wait(0.3), ...seekAll(5)],
} satisfies Solution;
