import type { StripOptions } from '../../../common/drag/index.ts';

/** Three flats are quiet and stay as they are. */
export default { initShowNodeList: ['11', '12', '16'], touchMoveOffset: 80, AllTime: 0 } satisfies StripOptions;
