import type { StripOptions } from '../../../common/drag/index.ts';

/** Nobody is saved under a name. */
export default { touchMoveOffset: 0, AllTime: 0, deductTime: 0, isRandomList: true } satisfies StripOptions;
