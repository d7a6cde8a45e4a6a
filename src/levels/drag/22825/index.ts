import { cutTo, effect, hide, moveBy, type PileOptions, pause, remark } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's cot, and two triplets under somebody else's quilt; they do not mind which cot of the three. Behind the blind is whom the family has been filming. */
export default {
  deals: 'open',
  outside: -404,
  dis: 100,
  // Somebody stands behind it: everybody pulls the cord.
  rules: (['pull', 'up', 'down'] as const).map((way) => ({
    on: 'blind',
    do: way,
    way: 20,
    again: true,
    runs: [effect('swoosh'), moveBy('blind', { y: 16 }, 0.15), moveBy('blind', { y: -16 }, 0.2), remark('cord')],
  })),
  closing: [effect('swoosh'), hide('blind', 0.4), pause(0.2), cutTo('teach')],
} satisfies PileOptions;
