import { cutTo, effect, hide, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** A drawing on the kite says what is wished for; which old thing becomes that? The last bar buys a stone in its own place. */
  asks: [4, 12, 3, 10, 11, 2, 7, 5, 8, 1, 9, 6, 13],
  closing: [cutTo('wiped'), effect('twinkle')],
  runs: {
    1: [effect('splash')],
    2: [effect('creak')],
    3: [effect('rise')],
    4: [effect('engine')],
    5: [effect('eat')],
    6: [effect('pour')],
    7: [effect('chicken')],
    8: [effect('twinkle')],
    9: [effect('swoosh')],
    10: [effect('cloth')],
    11: [effect('twinkle')],
    12: [effect('kidsYay')],
    13: [effect('bonk'), hide('string', 0.2)],
  },
} satisfies TokenOptions;
