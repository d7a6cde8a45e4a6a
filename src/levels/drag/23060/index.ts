import type { StripOptions } from '../../../common/drag/index.ts';

/** The curly ones have found each other. */
export default { initShowNodeList: ['30', '16'], AllTime: 0, deductTime: 0, isRandomList: true } satisfies StripOptions;
