import { cutTo, effect, type PileOptions, pause, remark, show, wear } from '../../../common/drag/index.ts';

const PAYING = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** The old lady tells of the child; which of the grown-ups it was, one sees from what they hold. Every sweet has a customer who was once ten fen short, and now pays. Only the last one is a present: the rent lacks just that much. */
export default {
  deals: 'open',
  early: true,
  // Into the hand or the lap will do as well.
  dis: 104,
  runs: Object.fromEntries(
    PAYING.map((id) => [
      id,
      [effect('coin'), wear(`grown${id}`, 'head', 1), show(`coin${id}`, 0.2), remark(`now${id}`)],
    ]),
  ),
  opening: [remark('rent')],
  closing: [pause(0.5), cutTo('ledger')],
} satisfies PileOptions;
