import { cutTo, effect, type PagedOptions, pause } from '../../../common/place/index.ts';

/** Everybody knows everybody, only themselves not at all. */
export default {
  // A finished portrait is looked at before the next one comes.
  ends: Object.fromEntries([1, 2, 3, 4].map((page) => [`${page}-2`, [pause(1.2)]])),
  closing: [effect('applause'), cutTo('opening')],
} satisfies PagedOptions;
