import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** On the way out there is something new by the door, and it is for him. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  closing: [pause(0.6), effect('ghost'), show(['tea', 'ghost'], 0.5)],
} satisfies PileOptions;
