import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('new', 1, 2, 3, 4),
    ...bring('old', 5, 6, 7, 8, 9),
    ...bring('old', 1, 2, 3, 4),
    ...bring('new', 5, 6, 7, 8, 9),
  ],
} satisfies Solution;
