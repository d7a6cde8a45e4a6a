import type { FindOptions } from '../../../common/find/index.ts';

export default {} satisfies FindOptions;
