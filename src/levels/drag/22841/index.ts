import { cutTo, effect, type FollowOptions, show } from '../../../common/drag/index.ts';

/** Who brings the same: where one of them gets off, the others know where they are. */
const ALIKE = [
  [1, 2, 3],
  [6, 7, 8, 9],
  [11, 12, 13],
  [16, 17, 18, 20],
  [21, 22, 23],
  [26, 27, 29, 30],
  [31, 33, 34],
  [37, 38, 39, 40, 41],
  [42, 43, 44],
];

/** Nine stations, five passengers each; on every platform something waits for what they bring. Others bring what nobody else has, and have to be thought of. A station that has its people back lights its lanterns. */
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
  after: Object.fromEntries(ALIKE.flatMap((all) => all.map((id) => [id, all.filter((other) => other !== id)]))),
  // One thing is no use before the other.
  needs: { 5: [4], 10: [6], 19: [16], 25: [21], 28: [26], 36: [31], 46: [42] },
  // Some got off too early, and have their reasons.
  sits: { 1: [27, 38], 2: [22], 3: [34, 17], 4: [8], 5: [29], 6: [23], 7: [18], 8: [9], 9: [3] },
  touchMoveOffset: 490,
  counts: [40, 30, 20, 10, 4],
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
} satisfies FollowOptions;
