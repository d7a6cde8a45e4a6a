import type { StripOptions } from '../../../common/drag/index.ts';

/** The leader sits already; he may not go out after six. */
export default { initShowNodeList: ['131'], AllTime: 0, deductTime: 0 } satisfies StripOptions;
