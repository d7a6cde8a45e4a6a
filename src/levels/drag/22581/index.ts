import { cutTo, effect, type PileOptions, pause } from '../../../common/drag/index.ts';
import { CELLS, NUMBERS } from './clothes.ts';

/** What is worn together, by the numbers of its cells: the office, rain, snow, the beach, the bath, football, riding, school, a ball. */
export const OUTFITS: readonly (readonly number[])[] = [
  [6, 11, 21, 7],
  [8, 15],
  [19, 5, 4],
  [23, 2, 17],
  [10, 18],
  [20, 16, 13],
  [14, 12, 22],
  [3],
  [9, 1],
];

/** One piece in its cell calls all that was worn on the same day. Then the bell rings, and he goes as he is. */
export default {
  deals: 'all',
  heap: 0.8,
  groups: Object.fromEntries(CELLS.map((_, i) => [i + 1, NUMBERS[i] ?? []])),
  friends: OUTFITS.map((cells) => cells.flatMap((cell) => NUMBERS[cell - 1] ?? [])),
  closing: [effect('doorbell'), pause(0.6), cutTo('door')],
} satisfies PileOptions;
