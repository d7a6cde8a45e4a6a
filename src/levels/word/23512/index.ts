import { bump, effect, type LineMatchOptions, numberedPairs, show, unveil } from '../../../common/word/index.ts';

/** Eleven noises, eleven neighbours; behind each noise a window lights up. The first noise was supper. */
export default {
  ...numberedPairs(11),
  found: (noise, count) => [
    show(`lit${noise}`, 0.1),
    effect('click'),
    bump(`lit${noise}`),
    ...(count === 11 ? [unveil('supper', 1.2), effect('eat')] : []),
  ],
} satisfies LineMatchOptions;
