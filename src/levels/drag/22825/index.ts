import { cutTo, effect, hide, type PileOptions, pause } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's cot; triplets do not mind whose. Behind the blind is whom the family has been filming. */
export default {
  deals: 'open',
  outside: -186,
  dis: 64,
  closing: [effect('swoosh'), hide('blind', 0.4), pause(0.5), cutTo('teach')],
} satisfies PileOptions;
