import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A house with a door, through which she leaves for the hat. */
export default {
  win: lineSolution(3, 1.8, {
    // All that flies there; then the neighbour with the trumpet.
    2: [
      [0, 250],
      [-280, 250],
      [-280, 60],
      [-110, 0],
      [60, -10],
      [200, 0],
      [220, 100],
      [190, 240],
      [10, 252],
    ],
    3: [
      [0, 250],
      [-80, 200],
      [-70, 60],
      [0, -20],
      [180, -10],
      [215, 80],
      [190, 200],
      [10, 252],
    ],
  }),
  lose: [
    careless([
      [-10, -40],
      [-40, 60],
      [0, 150],
      [90, 160],
      [160, 80],
      [130, -10],
      [90, -40],
    ]),
  ],
} satisfies Solution;
