import { type StripOptions, show } from '../../../common/drag/index.ts';

/** The first evening hangs already: the ladder is whole. */
export default {
  initShowNodeList: ['4'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [show('heart', 0.4)],
} satisfies StripOptions;
