import { cutTo, effect, type PileOptions, pause } from '../../../common/drag/index.ts';
import { CELLS, NUMBERS } from './clothes.ts';

/** A full cell says why none of it can be worn today. Then the bell rings, and he goes as he is. */
export default {
  deals: 'all',
  heap: 0.8,
  groups: Object.fromEntries(CELLS.map((_, i) => [i + 1, NUMBERS[i] ?? []])),
  // Nine white shirts and seven socks: whoever knows where one of them belongs knows it of all.
  follow: [7, 16],
  closing: [effect('doorbell'), pause(0.6), cutTo('door')],
} satisfies PileOptions;
