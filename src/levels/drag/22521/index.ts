import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** Put down, everybody turns over once and talks in his sleep. The last word wakes them all. */
export default {
  deals: 'open',
  heap: 0.96,
  patient: true,
  turnsOver: 30,
  before: 3.5,
  closing: [pause(0.3), effect('shock'), show('awake', 0.1)],
} satisfies PileOptions;
