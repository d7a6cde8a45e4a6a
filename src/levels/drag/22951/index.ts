import { cutTo, type StripOptions } from '../../../common/drag/index.ts';

/** The first evening is there already: the ladder is whole. At last one sees what the album lies on. */
export default {
  initShowNodeList: ['4'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [cutTo('dinner')],
} satisfies StripOptions;
