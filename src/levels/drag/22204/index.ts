import { effect, moveTo, type PileOptions, pause, swap } from '../../../common/drag/index.ts';

/** Everything goes onto the bicycle but the last screw: that one is missing elsewhere. */
export default {
  runs: { 12: [effect('creak'), moveTo('chair', { angle: 0 }, 0.3, 'backOut')] },
  closing: [pause(0.6), swap('asleep', 'awake')],
  before: 0.5,
  delay: 3,
} satisfies PileOptions;
