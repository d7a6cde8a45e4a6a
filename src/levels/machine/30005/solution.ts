import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A roof that nothing carries on the left. */
export default {
  win: lineSolution(3, 1.8, {
    1: [
      [-336, -184],
      [250, -88],
    ],
    // What has worked before.
    2: [
      [-336, -88],
      [250, -88],
    ],
    3: [
      [-336, -88],
      [250, -88],
    ],
  }),
  lose: [
    careless([
      [-236, -60],
      [230, -60],
    ]),
  ],
} satisfies Solution;
