import { cutTo, effect, type PileOptions, pause } from '../../../common/drag/index.ts';

/** What they carry is still there, and their shoes; in the confusion six took each other's things, nobody took other shoes. One of them has always looked like this, and everybody helps. */
export default {
  deals: 'all',
  dis: 110,
  heap: 0.72,
  closing: [effect('splash'), pause(0.4), cutTo('found')],
} satisfies PileOptions;
