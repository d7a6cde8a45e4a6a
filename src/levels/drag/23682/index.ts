import type { TokenOptions } from '../../../common/drag/index.ts';

export default {} satisfies TokenOptions;
