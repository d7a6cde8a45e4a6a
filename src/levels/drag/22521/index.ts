import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Put down, everybody turns over once and talks in his sleep. The last word wakes them all. */
export default {
  deals: 'open',
  heap: 0.96,
  turnsOver: 30,
  closing: [effect('shock'), show('awake', 0.1)],
} satisfies PileOptions;
