import { bump, cutTo, effect, type LineMatchOptions, numberedPairs, show } from '../../../common/word/index.ts';

/** Eleven noises, eleven neighbours; behind each noise a window lights up. The first noise was supper. */
export default {
  ...numberedPairs(11),
  found: (noise, count) => [
    show(`lit${noise}`, 0.1),
    effect('click'),
    bump(`lit${noise}`),
    ...(count === 11 ? [cutTo('laugh'), effect('eat')] : []),
  ],
} satisfies LineMatchOptions;
