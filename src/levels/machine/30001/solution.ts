import { type Solution, wait } from '../../../common/contract.ts';
import { lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** Everybody builds a bridge over the ox first. */
const BRIDGE = [
  [-220, -160],
  [-90, -30],
  [90, -30],
  [220, -160],
] as const;

export default { win: lineSolution(5, 1.5, { 4: BRIDGE }), lose: [[wait(95)]] } satisfies Solution;
