import type { StripOptions } from '../../../common/drag/index.ts';

/** The first evening hangs already: the ladder is whole. */
export default {
  initShowNodeList: ['4'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies StripOptions;
