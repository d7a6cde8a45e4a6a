import { cutTo, effect, hide, type PileOptions, pause, show } from '../../../common/drag/index.ts';
import { CELLS, NUMBERS } from './clothes.ts';

/** What is worn together, by the numbers of its cells: the office, snow, the beach, the bath, football, riding. The photos of all others are riddles of their own. */
export const OUTFITS: readonly (readonly number[])[] = [
  [6, 21, 7],
  [8],
  [19, 5, 4],
  [23, 17],
  [10, 18],
  [20, 13],
  [14, 22],
  [3],
  [9],
  [11],
  [12],
  [15],
  [2],
  [16],
  [1],
];

/** One piece in its cell calls all that was worn on the same day. Then the bell rings, and he goes as he is. */
export default {
  deals: 'all',
  heap: 0.96,
  groups: Object.fromEntries(CELLS.map((_, i) => [i + 1, NUMBERS[i] ?? []])),
  friends: OUTFITS.map((cells) => cells.flatMap((cell) => NUMBERS[cell - 1] ?? [])),
  // What has just been hung up is seen on him in the mirror once more, and shows why it is impossible.
  runs: Object.fromEntries(
    OUTFITS.map(([cell]) => [
      `place${cell}`,
      [
        hide(OUTFITS.filter(([other]) => other !== cell).map(([other]) => `mirror${other}`)),
        show(`mirror${cell}`, 0.2),
      ],
    ]),
  ),
  closing: [effect('doorbell'), pause(0.6), cutTo('door')],
} satisfies PileOptions;
