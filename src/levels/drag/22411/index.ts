import type { StripOptions } from '../../../common/drag/index.ts';

/** 程诺 hangs already: whoever lives here is his somebody. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['3'],
  touchMoveOffset: 110,
  AllTime: 180,
  deductTime: 10,
} satisfies StripOptions;
