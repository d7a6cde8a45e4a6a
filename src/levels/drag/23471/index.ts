import type { StripOptions } from '../../../common/drag/index.ts';

/** 郝尚良 has the large drum already. */
export default { initShowNodeList: ['35'], touchMoveOffset: 90, AllTime: 0, deductTime: 0 } satisfies StripOptions;
