import { cutTo, effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Nobody becomes a child before their own children have; and nobody plays with what a grown-up still minds; who is small already says what is wanted. */
  needs: { 3: [4], 2: [3], 1: [2], 6: [5], 7: [2], 8: [2], 9: [4], 10: [3], 11: [1], 12: [3], 13: [1] },
  closing: [effect('boing'), cutTo('home'), say('count')],
  runs: {
    1: [effect('laugh')],
    2: [effect('eat')],
    3: [effect('kidsYay')],
    4: [effect('boing')],
    5: [effect('cat')],
    6: [effect('splash')],
    7: [effect('pop')],
    8: [effect('twinkle')],
    9: [effect('snap')],
    10: [effect('swoosh')],
    11: [effect('page')],
    12: [effect('bonk')],
    13: [effect('horse')],
  },
} satisfies TokenOptions;
