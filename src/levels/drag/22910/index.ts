import { cutTo, type StripOptions, shake } from '../../../common/drag/index.ts';

/** Nobody is saved under a name, and it hums with every call. */
export default {
  // Half asleep he has put some pictures to the wrong names.
  sits: { 1: [8], 2: [14], 3: [6], 5: [13], 11: [9], 12: [10] },
  touchMoveOffset: 290,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, [shake('board', 9)]])),
  closing: [cutTo('lap')],
} satisfies StripOptions;
