import { cutTo, effect, type RankOptions } from '../../../common/drag/index.ts';

/** Ten rows of seats, by years of service. */
export default {
  places: {
    1: [19],
    2: [6, 14],
    3: [25, 3],
    4: [9, 4],
    5: [17, 10],
    6: [21, 16],
    7: [11, 22, 18],
    8: [23, 5, 7],
    9: [13, 20, 24],
    10: [12, 8, 15],
  },
  // Closing time, and she holds the shutter for the last one.
  closing: [effect('pour'), cutTo('slit')],
  touchMoveOffset: 330,
  deductTime: 0,
} satisfies RankOptions;
