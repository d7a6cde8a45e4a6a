import { cutTo, effect, type RankOptions } from '../../../common/drag/index.ts';

/** Ten tables, by rank; the last one stands at the kitchen door. */
export default {
  places: {
    1: [22, 15],
    2: [6, 18],
    3: [4, 8],
    4: [11, 12],
    5: [13, 25],
    6: [16, 19],
    7: [21, 14],
    8: [3, 7, 17],
    9: [10, 5, 20],
    10: [9, 23, 24],
  },
  // Who has a cold table has found a warm one.
  sits: { 5: [10], 6: [17], 7: [11], 8: [4], 9: [6], 10: [22, 15] },
  // From the frozen first table to the pot, with his own bowl.
  closing: [effect('steps'), cutTo('kitchen')],
  touchMoveOffset: 425,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
