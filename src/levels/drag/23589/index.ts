import { bump, effect, type RankOptions, swap } from '../../../common/drag/index.ts';

/** Two heads side by side, and what goes on in them. */
export default {
  places: { 1: [7, 11, 6, 9, 2], 2: [3, 4, 5, 8, 10, 12] },
  runs: {
    5: [effect('cloth')],
    6: [effect('toggle')],
    8: [effect('drip')],
    11: [effect('duck')],
    12: [effect('eat')],
  },
  closing: [swap('quiet', 'both'), bump('both')],
  isRandomList: true,
  waits: true,
  above: true,
  touchMoveOffset: 0,
  deductTime: 0,
} satisfies RankOptions;
