import { type LineMatchOptions, numberedPairs } from '../../../common/word/index.ts';

/** A radio that has learnt all stations at once. */
export default numberedPairs(10) satisfies LineMatchOptions;
