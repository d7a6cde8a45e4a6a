import { cutTo, effect, hide, type StripOptions } from '../../../common/drag/index.ts';

/** 程诺 hangs already: whoever lives here is his somebody. The wall is not for nothing. */
export default {
  initShowNodeList: ['3'],
  // Hung up in a hurry.
  sits: { 14: [8], 16: [30], 10: [27], 12: [28] },
  runs: Object.fromEntries([14, 16, 10, 12].map((id) => [id, [hide(`tag${id}`)]])),
  waits: true,
  touchMoveOffset: 0,
  AllTime: 180,
  deductTime: 10,
  // He sits still for no photo.
  closing: [cutTo('photo'), effect('steps')],
} satisfies StripOptions;
