import type { StripOptions } from '../../../common/drag/index.ts';

/** The boss is at his post; for him nobody has to make room. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['16'],
  waits: true,
  touchMoveOffset: 0,
  AllTime: 0,
} satisfies StripOptions;
