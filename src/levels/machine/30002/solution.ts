import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A lid without walls keeps nobody off. */
export default {
  win: lineSolution(3, 1.8),
  lose: [
    careless([
      [-120, -150],
      [120, -150],
    ]),
  ],
} satisfies Solution;
