import { effect, moveTo, type PileOptions, show } from '../../../common/drag/index.ts';

/** The wind gets stronger, and the warmest kite stays up longest. */
export default {
  deals: 'all',
  patient: true,
  heap: 0.76,
  before: 0.5,
  delay: 3,
  closing: [effect('wind'), moveTo('ro', { x: 0 }, 0.4), show('cup', 0.3), effect('cheer')],
} satisfies PileOptions;
