import type { StripOptions } from '../../../common/drag/index.ts';

/** 方冬梅 has the note: she begins. */
export default { initShowNodeList: ['21'], touchMoveOffset: 70, AllTime: 0 } satisfies StripOptions;
