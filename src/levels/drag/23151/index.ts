import { change, type RankOptions, shake } from '../../../common/drag/index.ts';

const shrink = change('dog', (dog) => void dog.tween().by(0.3, { scale: -0.03 }).start());

/** Who has beaten more sits higher, and the dog makes himself small. */
export default {
  refusals: ['no1', 'no2'],
  places: { 1: [5], 2: [17, 1], 3: [9, 16], 4: [3, 13], 5: [12, 14], 6: [6, 11], 7: [2, 7, 15], 8: [4, 10, 8] },
  touchMoveOffset: 190,
  AllTime: 900,
  deductTime: 10,
  runs: Object.fromEntries(Array.from({ length: 17 }, (_, i) => [i + 1, [shrink, shake('dog', 5)]])),
} satisfies RankOptions;
