import { effect, moveTo, type StripOptions } from '../../../common/drag/index.ts';

/** 郝尚良 has the large drum already. */
export default {
  initShowNodeList: ['35'],
  touchMoveOffset: 130,
  closing: [effect('drumroll'), moveTo('board', { y: -80 }, 0.7)],
  AllTime: 0,
  deductTime: 0,
} satisfies StripOptions;
