import type { StripOptions } from '../../../common/drag/index.ts';

/** 许可 is the only one who knows where she belongs. */
export default { initShowNodeList: ['42'], touchMoveOffset: 160, AllTime: 240, deductTime: 10 } satisfies StripOptions;
