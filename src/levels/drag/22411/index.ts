import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** 程诺 hangs already: whoever lives here is his somebody. The wall is not for nothing. */
export default {
  initShowNodeList: ['3'],
  // Two have been hung up again by the colour of a sleeve.
  sits: { 5: [8], 12: [23] },
  waits: true,
  touchMoveOffset: 0,
  AllTime: 300,
  deductTime: 10,
  // He sits still for no photo.
  closing: [cutTo('photo'), effect('steps')],
} satisfies StripOptions;
