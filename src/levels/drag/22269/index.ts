import { effect, type StripOptions, unveil } from '../../../common/drag/index.ts';

/** The boss is at his post; for him nobody has to make room. */
export default {
  initShowNodeList: ['16'],
  waits: true,
  // The oldest trainee in the trade.
  closing: [unveil('trainee'), effect('applause')],
  touchMoveOffset: 0,
} satisfies StripOptions;
