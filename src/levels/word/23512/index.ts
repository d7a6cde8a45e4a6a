import { type LineMatchOptions, numberedPairs } from '../../../common/word/index.ts';

/** Eleven noises, eleven neighbours. */
export default numberedPairs(11) satisfies LineMatchOptions;
