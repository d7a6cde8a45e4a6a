import type { PagedOptions } from '../../../common/place/index.ts';

/** Seven ages of one man. */
export default {} satisfies PagedOptions;
