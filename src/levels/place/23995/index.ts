import { along, cutTo, effect, type PagedOptions } from '../../../common/place/index.ts';

/** Everybody knows everybody, only themselves not at all. */
export default {
  // He has glued on by himself what nobody could mistake.
  does: along({
    page0: [[23, 25], [24]],
    page1: [[26, 28], [27]],
    page2: [[29, 31, 32], [30]],
    page3: [[33, 34], [35]],
  }),
  closing: [effect('applause'), cutTo('opening')],
} satisfies PagedOptions;
