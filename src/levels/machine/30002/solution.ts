import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** One roof after the other. */
const tries: Parameters<typeof lineSolution>[2] = {
  2: [
    [-210, -290],
    [-210, -120],
    [-30, -120],
    [-30, -290],
  ],
  3: [
    [40, -270],
    [40, -110],
    [240, -110],
    [240, -270],
  ],
};

/** A lid without walls keeps nobody off. */
export default {
  win: lineSolution(3, 1.8, tries),
  lose: [
    careless([
      [-120, -150],
      [120, -150],
    ]),
  ],
} satisfies Solution;
