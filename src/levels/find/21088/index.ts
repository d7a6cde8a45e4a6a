import type { FindOptions } from '../../../common/find/index.ts';

/** It is six: the people are still busy, their shadows have left. */
export default {} satisfies FindOptions;
