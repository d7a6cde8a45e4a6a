import { cutTo, show, type TokenOptions } from '../../../common/drag/index.ts';

/** The wedding photo is not for sale. Every new thing's price becomes a leaf of his fan. */
export default {
  traps: [11],
  runs: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [show(`leaf${i + 1}`, 0.2)]])),
  closing: [cutTo('newRoom')],
} satisfies TokenOptions;
