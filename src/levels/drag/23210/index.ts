import type { TokenOptions } from '../../../common/drag/index.ts';

/** The wedding photo is not for sale. */
export default { traps: [11] } satisfies TokenOptions;
