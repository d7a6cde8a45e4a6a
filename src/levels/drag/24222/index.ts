import { effect, moveTo, say, show, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  closing: [
    show(['shell2', 'ma'], 0.3),
    together(moveTo('ma', { y: -214 }, 1, 'quadOut'), moveTo('shell2', { y: -126 }, 1, 'quadOut')),
    say('ma'),
  ],
  runs: {
    1: [effect('doorbell')],
    2: [effect('coin')],
    3: [effect('splash')],
    4: [effect('swipe')],
    5: [effect('magic')],
    6: [effect('spray')],
    7: [effect('bee')],
    8: [effect('frog')],
    9: [effect('pop')],
    10: [effect('breeze')],
    11: [effect('zap')],
    12: [effect('cloth')],
    13: [effect('tada')],
  },
} satisfies TokenOptions;
