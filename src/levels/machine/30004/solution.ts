import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A house with a door, through which she leaves for the hat. */
export default {
  win: lineSolution(3, 1.8),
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
