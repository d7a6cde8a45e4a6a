import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** One of them does not change, however long one waits. */
export default {
  closing: [cutTo('excursion')],
  runs: {
    1: [effect('frog')],
    2: [effect('chicken')],
    3: [effect('wind')],
    4: [effect('rise')],
    5: [effect('rise')],
    6: [effect('eat')],
    7: [effect('pop')],
    8: [effect('magic')],
    9: [effect('drip')],
    10: [effect('breeze')],
    11: [effect('cheer')],
    12: [effect('laugh')],
    14: [effect('snore')],
  },
} satisfies TokenOptions;
