import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** One moon for one side only, and one that keeps off whoever comes down the thread. */
const tries: Parameters<typeof lineSolution>[2] = {
  2: [
    [-270, 150],
    [-200, 200],
    [-130, 150],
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
  win: lineSolution(3, 1.8, tries),
  lose: [
    careless([
      [-200, 130],
      [-170, 160],
    ]),
  ],
} satisfies Solution;
