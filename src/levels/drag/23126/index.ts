import type { StripOptions } from '../../../common/drag/index.ts';

/** 鲍奶奶 stands at the bottom already. */
export default {
  initShowNodeList: ['56'],
  touchMoveOffset: 200,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies StripOptions;
