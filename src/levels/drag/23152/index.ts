import { cutTo, effect, moveBy, type RankOptions, say } from '../../../common/drag/index.ts';

const PLACES = { 1: [3, 10], 2: [12, 6], 3: [5, 8], 4: [14, 7], 5: [4, 1], 6: [9, 15], 7: [2, 11, 13] };

/** The larger the eyes, the higher the suspicion; and nobody is more innocent than he who has the fish in his pocket. */
export default {
  places: PLACES,
  // Some have found a drawer before anybody asked.
  sits: { 1: [13], 2: [4], 3: [7], 4: [15] },
  touchMoveOffset: 130,
  AllTime: 900,
  deductTime: 10,
  rules: [
    { on: 'duanAn', again: true, runs: [say('duanAn')] },
    {
      on: 'pocketful',
      done: 'searched',
      needs: Object.values(PLACES).flat().map(String),
      runs: [effect('cloth'), moveBy('pocketful', { y: 26, angle: 24 }, 0.3)],
    },
  ],
  closing: [cutTo('confessed'), effect('cat')],
} satisfies RankOptions;
