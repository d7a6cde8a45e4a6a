import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** Every sweet has a customer who was once ten fen short. They come back. */
export default {
  deals: 'open',
  early: true,
  groups: { box: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] },
  closing: [pause(0.5), effect('crowd'), show('everybody', 0.4)],
  delay: 3,
} satisfies PileOptions;
