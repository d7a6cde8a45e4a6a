import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** On the way out there is something new by the door, and it is for him. */
export default {
  deals: 'open',
  closing: [effect('ghost'), show(['tea', 'ghost'], 0.5)],
} satisfies PileOptions;
