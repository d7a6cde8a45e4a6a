import type { RankOptions } from '../../../common/drag/index.ts';

/** Who has beaten more sits higher. */
export default {
  places: { 1: [5], 2: [17, 1], 3: [9, 16], 4: [3, 13], 5: [12, 14], 6: [6, 11], 7: [2, 7, 15], 8: [4, 10, 8] },
  touchMoveOffset: 190,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
