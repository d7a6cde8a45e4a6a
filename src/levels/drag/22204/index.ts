import { cutTo, effect, moveTo, type PileOptions, remark } from '../../../common/drag/index.ts';

/** Everything goes onto the bicycle but the last screw: the boy finds another place for that one. */
export default {
  rules: [{ on: 'asleep', again: true, runs: [remark('asleep')] }],
  runs: { 12: [effect('creak'), moveTo('chair', { angle: 0 }, 0.3, 'backOut')] },
  closing: [cutTo('mending')],
} satisfies PileOptions;
