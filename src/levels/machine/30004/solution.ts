import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A house with a door, through which she leaves for the hat. */
export default {
  win: lineSolution(3, 1.8, {
    // The whole household in a single room; the neighbour with the trumpet; then walls around her who wants none.
    1: [
      [70, 290],
      [-50, 212],
      [-46, 62],
      [100, 42],
      [300, 112],
      [326, 302],
      [80, 294],
    ],
    2: [
      [-20, 322],
      [-300, 300],
      [-306, 132],
      [-250, 52],
      [0, 30],
      [250, 52],
      [334, 102],
      [334, 300],
      [-10, 324],
    ],
    3: [
      [110, 240],
      [0, 200],
      [-10, 60],
      [110, -20],
      [250, 40],
      [250, 180],
      [118, 242],
    ],
  }),
  lose: [
    careless([
      [-10, 22],
      [-40, 122],
      [0, 212],
      [90, 222],
      [160, 142],
      [130, 52],
      [90, 22],
    ]),
  ],
} satisfies Solution;
