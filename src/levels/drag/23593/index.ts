import type { StripOptions } from '../../../common/drag/index.ts';

/** A recipe without a single number. */
export default { touchMoveOffset: 0, AllTime: 0, deductTime: 0 } satisfies StripOptions;
