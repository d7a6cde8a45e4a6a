import { ActsLevel, cutTo, effect, hide, type PagedOptions, show, swap } from '../../../common/place/index.ts';
import { QUESTIONS } from './questions.ts';

const PAGES = [0, 1, 2, 3, 4, 5, 6];
/** The next question lies under this one. */
const settled = ([part]: readonly [number, string]) => [part, [hide(`q${part}`, 0.15)]];
/** Exhibit i, as it waits on another one's page. */
export const waits = (i: number, page: number) => `out${i}on${page}`;

/** Seven exhibits in disguise; what the next two of them need lies in front. Nobody wears gloves while she holds a lamp of two thousand years. */
const options: PagedOptions = {
  needs: { 63: ['62'], 64: ['62'] },
  does: Object.fromEntries(QUESTIONS.flat().map(settled)),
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
};

export default class Level23701 extends ActsLevel {
  override options = options;
}
