import type { StripOptions } from '../../../common/drag/index.ts';

/** The teapot does not turn. */
export default {
  initShowNodeList: ['51'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
} satisfies StripOptions;
