import { moveBy, moveTo, type PileOptions } from '../../../common/drag/index.ts';

/** What they carry is still there, and their shoes. One of them has always looked like this. */
export default {
  deals: 'all',
  heap: 0.68,
  closing: [moveTo('ro', { x: -375 }, 0.4), moveBy('root0/24', { x: -330, y: 420 }, 1.1)],
} satisfies PileOptions;
