import type { StripOptions } from '../../../common/drag/index.ts';

/** The news climbs: everybody makes it larger. */
export default { touchMoveOffset: 525, AllTime: 0, deductTime: 0, isRandomList: true } satisfies StripOptions;
