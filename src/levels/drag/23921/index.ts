import { cutTo, effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/** What is father's, mother's, and what lies on the line. His blue blanket and her pink earphones have flown over it. */
const [HIS, HERS, MIDDLE] = [
  [5, 6, 7, 8, 10, 13],
  [2, 3, 4, 11, 12, 15],
  [1, 9, 14],
];
const hear = (things: readonly number[], whom: string) => Object.fromEntries(things.map((thing) => [thing, whom]));

export default {
  /** A message crosses the line: nobody has to be told what they have said themselves. */
  wants: { ...hear(HIS, 'mumSays'), ...hear(HERS, 'dadSays'), ...hear(MIDDLE, 'bothSay') },
  /** Chairs turn round once nobody sulks on them and the line is gone, bowls wait for the pot, she hears nothing while the navigator shouts, and the sky waits for both faces. */
  needs: { 1: [10, 11, 9], 7: [10], 12: [15], 14: [10, 11] },
  closing: [say('free'), cutTo('peace')],
  runs: {
    1: [effect('kiss')],
    2: [effect('swipe')],
    3: [effect('rip')],
    4: [effect('pop')],
    5: [effect('cloth')],
    6: [effect('kiss')],
    7: [effect('glass')],
    8: [effect('cloth')],
    9: [effect('boing')],
    10: [effect('till')],
    11: [effect('laugh')],
    12: [effect('twinkle')],
    13: [effect('coin')],
    14: [effect('magic'), show('sunny', 0.5)],
    15: [effect('jasmine')],
  },
} satisfies TokenOptions;
