import { cutTo, effect, type PileOptions, pause } from '../../../common/drag/index.ts';

/** What they carry is still there, and their shoes. One of them has always looked like this, and everybody helps. */
export default {
  deals: 'all',
  heap: 0.6,
  closing: [effect('splash'), pause(0.4), cutTo('found')],
} satisfies PileOptions;
