import { cutTo, effect, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** The shopkeeper lays out what he has; which part of the saucer could that be? */
  asks: [18, 27, 19, 24, 25, 16, 15, 17, 22, 23, 26, 21],
  finger: true,
  // The hatch was on somebody's soup.
  closing: [cutTo('away'), effect('magic')],
  runs: {
    15: [swap('pot', 'open'), effect('till')],
    16: [effect('creak')],
    17: [effect('knock')],
    18: [effect('zap')],
    19: [effect('wind')],
    21: [effect('tick')],
    22: [effect('doorbell')],
    23: [effect('page')],
    24: [effect('fire')],
    25: [effect('toggle')],
    26: [effect('tada')],
    27: [effect('rip')],
  },
} satisfies TokenOptions;
