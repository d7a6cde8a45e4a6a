import type { Solution } from '../../../common/contract.ts';
import { wait } from '../../../common/level/moves.ts';
import { careless, drawWay, lineSolution } from '../../../common/machine/line/lineSolution.ts';

const moves = lineSolution(3, 1.8, {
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
    [-272, -350],
    [-270, 20],
    [250, 20],
  ],
});
/** The dab, and two rounds of two lines each with a look at them. */
const LAST = 9;

export default {
  win: [
    ...moves.slice(0, LAST),
    // A roof and no wall.
    drawWay([
      [-336, -88],
      [250, -88],
    ]),
    wait(1.8),
    ...moves.slice(LAST),
  ],
  /** A roof that nothing carries on the left. */
  lose: [
    careless([
      [-236, -60],
      [230, -60],
    ]),
  ],
} satisfies Solution;
