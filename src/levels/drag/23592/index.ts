import type { StripOptions } from '../../../common/drag/index.ts';

/** What the rain has left does not tell who is loved. */
export default { touchMoveOffset: 0, AllTime: 0, deductTime: 0 } satisfies StripOptions;
