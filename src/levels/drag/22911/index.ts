import { bump, effect, hide, moveTo, type RankOptions, show } from '../../../common/drag/index.ts';

/** Sixteen offices, each for two or three. */
export default {
  places: {
    1: [21, 34, 27],
    2: [25, 18],
    3: [11, 31, 7],
    4: [19, 5],
    5: [3, 33, 36],
    6: [29, 22],
    7: [35, 20, 16],
    8: [14, 26],
    9: [23, 32, 9],
    10: [10, 2],
    11: [17, 30],
    12: [28, 1],
    13: [6, 8],
    14: [15, 24],
    15: [37, 13],
    16: [12, 4],
  },
  // All search for the key with the god of lost keys, who has it in his hand.
  closing: [
    moveTo('board', { y: -390 }, 0.6),
    hide('reception', 0.1),
    show(['seekers', 'keeper'], 0.2),
    effect('unlock'),
    bump('keeper'),
  ],
  touchMoveOffset: 390,
  deductTime: 0,
} satisfies RankOptions;
