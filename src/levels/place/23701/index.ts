import { cutTo, effect, type PagedOptions, show, swap } from '../../../common/place/index.ts';

const PAGES = [0, 1, 2, 3, 4, 5, 6];
/** Exhibit i, as it waits on another one's page. */
export const waits = (i: number, page: number) => `out${i}on${page}`;

/** Seven exhibits in disguise. Nobody wears gloves while she holds a lamp of two thousand years. */
export default {
  needs: { 63: ['62'], 64: ['62'] },
  ends: Object.fromEntries(
    PAGES.map((i) => [
      i + 1,
      [
        // He believes it.
        swap(`asks${i}`, `salutes${i}`),
        show(PAGES.filter((page) => page !== i).map((page) => waits(i, page))),
      ],
    ]),
  ),
  closing: [effect('steps'), cutTo('army')],
} satisfies PagedOptions;
