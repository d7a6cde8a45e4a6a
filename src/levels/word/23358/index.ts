import { effect, type LineMatchOptions, numberedPairs, unveil } from '../../../common/word/index.ts';

/** The noise behind his words tells where he is. */
export default {
  ...numberedPairs(10),
  // The tenth time it is true.
  found: (_, count) => (count === 10 ? [effect('knock'), unveil('arrived', 1.2), effect('door')] : []),
} satisfies LineMatchOptions;
