import { cutTo, effect, type PagedOptions } from '../../../common/place/index.ts';

/** Everybody knows everybody, only themselves not at all. */
export default {
  closing: [effect('applause'), cutTo('opening')],
} satisfies PagedOptions;
