import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** Who is hungry waits until its food has grown up or gone. One of them does not change, however long one waits. */
export default {
  needs: { 1: [3], 2: [3, 11], 9: [14], 11: [5], 12: [3] },
  closing: [cutTo('excursion')],
  runs: {
    1: [effect('frog')],
    2: [effect('bird')],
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
