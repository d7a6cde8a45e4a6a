import type { StripOptions } from '../../../common/drag/index.ts';

/** The cat sits there already: he has sent the invitations. */
export default { initShowNodeList: ['18'], touchMoveOffset: 0, AllTime: 0 } satisfies StripOptions;
