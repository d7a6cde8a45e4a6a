import type { StripOptions } from '../../../common/drag/index.ts';

/** 白帕 stands before the mirror already. */
export default { initShowNodeList: ['8'], AllTime: 0, deductTime: 0, isRandomList: true } satisfies StripOptions;
