import { cutTo, type StripOptions, shake } from '../../../common/drag/index.ts';

/** Nobody is saved under a name, and it hums with every call. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, [shake('board', 9)]])),
  closing: [cutTo('lap')],
} satisfies StripOptions;
