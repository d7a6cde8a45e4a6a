import { cutTo, effect, type StripOptions, shake } from '../../../common/drag/index.ts';

/** Three flats are quiet and stay as they are; the house trembles with all others. */
export default {
  initShowNodeList: ['11', '12', '16'],
  // They have come up to complain, and nobody was in; the boy stands where his ball comes through.
  sits: { 2: [6], 4: [13], 14: [3], 15: [10] },
  waits: true,
  touchMoveOffset: 145,
  // A flat is home from wall to wall.
  near: 100,
  runs: Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, [shake('board', 5)]])),
  closing: [cutTo('hush'), effect('knock')],
} satisfies StripOptions;
