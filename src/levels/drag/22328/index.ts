import type { StripOptions } from '../../../common/drag/index.ts';

/** Who takes the wrong child loses time explaining himself. */
export default { touchMoveOffset: 0, AllTime: 180, deductTime: 10, isRandomList: true } satisfies StripOptions;
