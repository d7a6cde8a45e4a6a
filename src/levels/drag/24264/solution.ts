import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('new', 1, 2, 3, 4, 5),
    ...bring('old', 6, 7, 8, 9, 10),
    ...bring('old', 1, 2, 3, 4, 5),
    ...bring('new', 6, 7, 8, 9, 10),
  ],
  lose: [bring('old', 11)],
} satisfies Solution;
