import type { Solution } from '../../../common/contract.ts';
import { careless, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A moon for two of six. */
export default {
  win: lineSolution(3, 1.8),
  lose: [
    careless([
      [-200, 130],
      [-170, 160],
    ]),
  ],
} satisfies Solution;
