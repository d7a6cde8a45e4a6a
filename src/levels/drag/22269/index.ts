import { effect, type StripOptions, unveil } from '../../../common/drag/index.ts';

/** The boss is at his post; for him nobody has to make room. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['16'],
  waits: true,
  // The oldest trainee in the trade.
  closing: [unveil('trainee'), effect('applause')],
  touchMoveOffset: 0,
  AllTime: 0,
} satisfies StripOptions;
