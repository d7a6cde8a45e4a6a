import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

const sweets = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** Every sweet has a customer who was once ten fen short: their photo stands in the empty jar. They come back. */
export default {
  early: true,
  groups: { box: sweets },
  runs: Object.fromEntries(sweets.map((id) => [id, [show(`photo${id}`, 0.4)]])),
  closing: [effect('crowd'), show('everybody', 0.4)],
} satisfies PileOptions;
