import { type Solution, wait } from '../../../common/contract.ts';
import { careless, drawWay, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** One moon for moths in sunglasses, one in the middle that reaches nobody, and one that keeps off whoever comes down the thread. */
const tries: Parameters<typeof lineSolution>[2] = {
  1: [
    [140, 190],
    [200, 150],
    [270, 170],
  ],
  2: [
    [-60, 210],
    [0, 250],
    [60, 210],
    [0, 170],
  ],
  3: [
    [-120, 130],
    [0, 160],
    [120, 200],
    [200, 300],
  ],
};

/** A moon for two of six. */
export default {
  win: [
    // Right above the lamp.
    drawWay([
      [-90, -66],
      [0, -50],
      [90, -66],
    ]),
    wait(1.5),
    ...lineSolution(3, 1.8, tries),
  ],
  lose: [
    careless([
      [-200, 130],
      [-170, 160],
    ]),
  ],
} satisfies Solution;
