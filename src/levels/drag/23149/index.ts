import { cutTo, effect, type RankOptions } from '../../../common/drag/index.ts';

const PLACES = {
  1: [15, 22],
  2: [18, 6],
  3: [8, 4],
  4: [12, 11],
  5: [25, 13],
  6: [19, 16],
  7: [14, 21],
  8: [7, 3, 17],
  9: [5, 10, 20],
  10: [23, 24, 9],
};
/** Ten tables, by rank; the last one stands at the kitchen door. */
export default {
  places: PLACES,
  // Who has a cold table has found a warm one.
  sits: { 5: [10], 6: [17], 7: [11], 8: [4], 9: [6], 10: [22, 15] },
  // From the frozen first table to the pot, with his own bowl.
  closing: [effect('steps'), cutTo('kitchen')],
  touchMoveOffset: 535,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
