import { cutTo, effect, hide, type PileOptions, swap } from '../../../common/drag/index.ts';

/** Put down, everybody turns over once and talks in his sleep. One word wakes them all, but for him who said it. */
export default {
  deals: 'open',
  heap: 0.9,
  turnsOver: 30,
  // What they brought helps: nothing rattles, nothing smells, and the flower stands up.
  runs: { 4: [hide('noise', 0.3)], 10: [swap('wilted', 'watered')], 15: [hide('stench', 0.3)] },
  closing: [effect('shock'), cutTo('awake', 0.15)],
} satisfies PileOptions;
