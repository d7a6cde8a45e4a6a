import { cutTo, effect, hide, type RankOptions, show } from '../../../common/drag/index.ts';

/** Six posts for twelve children; no sign tells them, and some have guessed. */
export default {
  places: { 1: [2], 2: [3], 3: [6, 9, 10], 4: [4, 5], 5: [7, 8], 6: [11, 12, 13] },
  sits: { 1: [7], 2: [6], 4: [13], 5: [3], 6: [5] },
  // What was wrong there is right.
  runs: { place3: [hide('dry', 0.3), show('fresh', 0.3)], place5: [effect('toggle'), hide('glow', 0.2)] },
  // One post is left over, and it is for her.
  closing: [cutTo('five'), effect('applause')],
  touchMoveOffset: 0,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
