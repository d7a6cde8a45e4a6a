import { cutTo, effect, type StripOptions, show } from '../../../common/drag/index.ts';

/** Nine stations, five passengers each; on every platform something waits for what they bring. A station that has its people back lights its lanterns. */
export default {
  groups: {
    1: [1, 2, 3, 4, 5],
    2: [6, 7, 8, 9, 10],
    3: [11, 12, 13, 14, 15],
    4: [16, 17, 18, 19, 20],
    5: [21, 22, 23, 24, 25],
    6: [26, 27, 28, 29, 30],
    7: [31, 33, 34, 35, 36],
    8: [37, 38, 39, 40, 41],
    9: [42, 43, 44, 45, 46],
  },
  // Some got off too early, and have their reasons.
  sits: { 1: [27, 38], 2: [22], 3: [34, 17], 4: [8], 5: [29], 6: [23], 7: [18], 8: [9], 9: [3] },
  touchMoveOffset: 490,
  counts: [40, 30, 20, 10, 1],
  // The four minutes that they have waited for.
  closing: [effect('train'), cutTo('stop'), effect('heart')],
  AllTime: 600,
  deductTime: 10,
  runs: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      `place${i + 1}`,
      [show(`home${i + 1}`, 0.4), effect(i % 2 ? 'applause' : 'train')],
    ]),
  ),
} satisfies StripOptions;
