import { moveTo, type StripOptions, shake, show } from '../../../common/drag/index.ts';

/** Three flats are quiet and stay as they are; the house trembles with all others. */
export default {
  initShowNodeList: ['11', '12', '16'],
  waits: true,
  touchMoveOffset: 80,
  runs: Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, [shake('board', 5)]])),
  closing: [show('awake'), moveTo('awake', { scale: 1 }, 0.3, 'backOut')],
} satisfies StripOptions;
