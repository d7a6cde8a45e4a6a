import { cutTo, type PileOptions } from '../../../common/drag/index.ts';

/** Everybody gets up at once, and only the sand remembers who lay where. The largest hollow is a guest's of a hundred years. */
export default {
  deals: 'all',
  heap: 0.62,
  closing: [cutTo('evening')],
} satisfies PileOptions;
