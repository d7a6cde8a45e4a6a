import { cutTo, effect, type RankOptions } from '../../../common/drag/index.ts';

/** The larger the eyes, the higher the suspicion. In the end they all confess, and one of them has looked into his pocket. */
export default {
  places: { 1: [3, 10], 2: [12, 6], 3: [5, 8], 4: [14, 7], 5: [4, 1], 6: [9, 15], 7: [2, 11, 13] },
  // Some have found a drawer before anybody asked.
  sits: { 1: [13], 2: [4], 3: [7], 4: [15] },
  touchMoveOffset: 130,
  AllTime: 900,
  deductTime: 10,
  closing: [cutTo('confessed'), effect('cat')],
} satisfies RankOptions;
