import { type LineMatchOptions, numberedPairs } from '../../../common/word/index.ts';

/** The noise behind his words tells where he is. */
export default numberedPairs(10) satisfies LineMatchOptions;
