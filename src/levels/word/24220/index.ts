import { type LineMatchOptions, numberedPairs } from '../../../common/word/index.ts';

/** Twelve whispers, and the whole house hears them. */
export default numberedPairs(12) satisfies LineMatchOptions;
