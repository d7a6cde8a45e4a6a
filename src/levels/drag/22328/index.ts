import { bump, cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** Who takes the wrong child loses time explaining himself. */
export default {
  waits: true,
  touchMoveOffset: 0,
  AllTime: 180,
  deductTime: 10,
  isRandomList: true,
  // The straightest of all gets the prize, and the puddle looks under its hood.
  closing: [cutTo('straight'), effect('duck')],
  runs: Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, [bump(`back${i + 1}`)]])),
} satisfies StripOptions;
