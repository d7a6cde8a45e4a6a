import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('new', 1, 2, 3, 4, 5, 6),
    ...bring('old', 7, 8, 9, 10, 11),
    ...bring('old', 1, 2, 3, 4, 5, 6),
    ...bring('new', 7, 8, 9, 10, 11),
  ],
} satisfies Solution;
