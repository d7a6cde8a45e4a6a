import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Hands are washed before meals, the wreck is in the cart's way, and the last bar buys a stone in its own place. */
  needs: { 5: [6], 12: [4], 13: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] },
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
    13: [effect('bonk')],
  },
} satisfies TokenOptions;
