import type { StripOptions } from '../../../common/drag/index.ts';

/** Every word fits one gap; two of them do not mind. */
export default { touchMoveOffset: 0, AllTime: 0, deductTime: 0 } satisfies StripOptions;
