import type { StripOptions } from '../../../common/drag/index.ts';

/** 程爷爷 sits at the board; who stands on somebody else's shadow loses time arguing. */
export default { initShowNodeList: ['5'], touchMoveOffset: 150, AllTime: 180, deductTime: 10 } satisfies StripOptions;
