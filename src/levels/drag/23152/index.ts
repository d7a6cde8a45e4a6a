import { bump, effect, moveTo, type RankOptions } from '../../../common/drag/index.ts';

/** The larger the eyes, the higher the suspicion. The one that is on no list sits down beside the detective. */
export default {
  places: { 1: [3, 10], 2: [12, 6], 3: [5, 8], 4: [14, 7], 5: [4, 1], 6: [9, 15], 7: [2, 11, 13] },
  touchMoveOffset: 130,
  AllTime: 900,
  deductTime: 10,
  closing: [moveTo('runner', { x: 96 }, 1.5, 'linear'), effect('cat'), bump('runner')],
} satisfies RankOptions;
