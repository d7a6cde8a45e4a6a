import { cutTo, effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Chairs turn round once the line is gone, and the sky waits for both faces. */
  needs: { 1: [9], 14: [10, 11] },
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
