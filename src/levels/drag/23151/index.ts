import { change, cutTo, effect, type RankOptions, remark } from '../../../common/drag/index.ts';

/** With each hero who sits down, the dog behind the tower has to stretch a little more to see his bed. */
const stretch = change('ears', (dog) => void dog.tween().by(0.4, { y: 4 }).start());

/** Who has beaten more sits higher; beside each eave stands what its cats still fear. */
export default {
  places: { 1: [5], 2: [17, 1], 3: [9, 16], 4: [3, 13], 5: [12, 14], 6: [6, 11], 7: [2, 7, 15], 8: [4, 10, 8] },
  touchMoveOffset: 190,
  AllTime: 900,
  deductTime: 10,
  runs: Object.fromEntries(Array.from({ length: 17 }, (_, i) => [i + 1, [stretch]])),
  // Whoever wants to give it to a cat carries it there.
  rules: [{ on: 'fish', do: 'drop', again: true, runs: [remark('fish')] }],
  // Then the dog comes for his bed.
  closing: [cutTo('roost'), effect('dog')],
} satisfies RankOptions;
