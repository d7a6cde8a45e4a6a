import { moveTo, type PileOptions, show } from '../../../common/drag/index.ts';

/** Everybody gets up at once, and only the sand remembers who lay where. */
export default {
  deals: 'all',
  heap: 0.62,
  closing: [moveTo('ro', { x: -90 }, 0.3), show('note', 0.4)],
} satisfies PileOptions;
