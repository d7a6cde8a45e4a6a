import { cutTo, effect, hide, type PileOptions, pause } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's cot, and two triplets under somebody else's quilt; they do not mind which cot of the three. Behind the blind is whom the family has been filming. */
export default {
  deals: 'open',
  outside: -350,
  dis: 100,
  closing: [effect('swoosh'), hide('blind', 0.4), pause(0.2), cutTo('teach')],
} satisfies PileOptions;
