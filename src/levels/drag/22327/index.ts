import { cutTo, effect, type StripOptions, shake } from '../../../common/drag/index.ts';
import { SITS } from './texts.ts';

/** Three flats are quiet and stay as they are; the house trembles with all others. */
export default {
  initShowNodeList: ['11', '12', '16'],
  sits: SITS,
  waits: true,
  touchMoveOffset: 80,
  runs: Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, [shake('board', 5)]])),
  closing: [cutTo('hush'), effect('knock')],
} satisfies StripOptions;
