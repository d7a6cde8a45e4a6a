import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Only dim dots are left in the sky. Far below, somebody finds what he has looked for. */
export default {
  deals: 'open',
  heap: 0.64,
  closing: [effect('twinkle'), show('window', 0.6)],
} satisfies PileOptions;
