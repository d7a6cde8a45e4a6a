import type { StripOptions } from '../../../common/drag/index.ts';

/** Both barbers stand in their doors; whoever comes back is finished at once. */
export default { initShowNodeList: ['1', '2'], touchMoveOffset: 0, AllTime: 0, deductTime: 0 } satisfies StripOptions;
