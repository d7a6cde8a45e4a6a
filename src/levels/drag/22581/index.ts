import { cutTo, effect, type PileOptions, pause } from '../../../common/drag/index.ts';
import { CELLS, NUMBERS } from './clothes.ts';

/** A full cell says why none of it can be worn today. Then the bell rings, and he goes as he is. */
export default {
  deals: 'all',
  heap: 0.8,
  groups: Object.fromEntries(CELLS.map((_, i) => [i + 1, NUMBERS[i] ?? []])),
  // Whoever knows where one white shirt belongs knows it of all nine. Hats, glasses, gloves and vests are thought about one by one.
  follow: [5, 6, 7, 11, 12, 14, 16, 20],
  closing: [effect('doorbell'), pause(0.6), cutTo('door')],
} satisfies PileOptions;
