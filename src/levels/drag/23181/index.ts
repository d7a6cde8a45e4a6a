import type { StripOptions } from '../../../common/drag/index.ts';

/** 程果 begins. */
export default {
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies StripOptions;
