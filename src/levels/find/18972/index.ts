import type { FindOptions } from '../../../common/find/index.ts';

/** Rush hour on a Sunday evening; nobody has anything to hide. */
export default {} satisfies FindOptions;
