import { type StripOptions, show } from '../../../common/drag/index.ts';

/** 程诺 hangs already: whoever lives here is his somebody. The wall is not for nothing. */
export default {
  initShowNodeList: ['3'],
  waits: true,
  touchMoveOffset: 110,
  AllTime: 180,
  deductTime: 10,
  closing: [show('together', 0.3)],
} satisfies StripOptions;
