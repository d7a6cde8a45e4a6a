import { bump, cutTo, effect, hide, type LineMatchOptions, numberedPairs, show } from '../../../common/word/index.ts';

const SECOND = [7, 8, 9, 10, 11].map((i) => `clue${i}`);

/**
 * Eleven noises, eleven neighbours; a dark window shows what somebody has in the hand, and lights up when the noise
 * behind it is explained. The upper half of the house wakes later. The first noise was supper.
 */
export default {
  ...numberedPairs(11),
  rows: 6,
  found: (noise, count) => [
    hide(`clue${noise}`),
    show(`lit${noise}`, 0.1),
    effect('click'),
    bump(`lit${noise}`),
    ...(count === 6 ? [show(SECOND, 0.6)] : []),
    ...(count === 11 ? [cutTo('laugh'), effect('eat')] : []),
  ],
} satisfies LineMatchOptions;
