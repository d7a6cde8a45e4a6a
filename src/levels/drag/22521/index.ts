import { cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** Put down, everybody turns over once and talks in his sleep. One word wakes them all, but for him who said it. */
export default {
  deals: 'open',
  heap: 0.9,
  turnsOver: 30,
  closing: [effect('shock'), cutTo('awake', 0.15)],
} satisfies PileOptions;
