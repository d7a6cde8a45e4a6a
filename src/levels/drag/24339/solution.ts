import type { Solution } from '../../../common/contract.ts';
import { bring } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    ...bring('new', 4, 5, 10, 21, 22, 23),
    ...bring('old', 25, 26, 27, 28, 29, 30, 31),
    ...bring('old', 4, 5, 10, 21, 22, 23),
    ...bring('new', 25, 26, 27, 28, 29, 30, 31),
  ],
} satisfies Solution;
