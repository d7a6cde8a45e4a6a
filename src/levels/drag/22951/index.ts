import { type StripOptions, show } from '../../../common/drag/index.ts';

/** The first evening hangs already: the ladder is whole. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['4'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [show('heart', 0.4)],
} satisfies StripOptions;
