import { cutTo, effect, type RankOptions } from '../../../common/drag/index.ts';

/** Six posts for twelve children. */
export default {
  places: { 1: [2], 2: [3], 3: [6, 9, 10], 4: [4, 5], 5: [7, 8], 6: [11, 12, 13] },
  // One post is left over, and it is for her.
  closing: [cutTo('five'), effect('applause')],
  touchMoveOffset: 0,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
