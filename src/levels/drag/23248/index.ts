import type { StripOptions } from '../../../common/drag/index.ts';

/** 钟立 drew the lots and waits for what comes of it. */
export default {
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies StripOptions;
