import { bump, effect, type LineMatchOptions, numberedPairs, show } from '../../../common/word/index.ts';

/** Eleven noises, eleven neighbours; behind each noise a window lights up. */
export default {
  ...numberedPairs(11),
  found: (noise) => [show(`lit${noise}`, 0.1), effect('click'), bump(`lit${noise}`)],
} satisfies LineMatchOptions;
