import { cutTo, effect, hide, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** What soils others comes first: it sits above them, drips on them, has walked over them, or gnaws at them. */
  needs: { 3: [1], 4: [11], 6: [5], 9: [7], 12: [3], 13: [10], 14: [2] },
  closing: [hide('thumb'), cutTo('end')],
  runs: {
    1: [effect('spray')],
    2: [effect('swipe')],
    3: [effect('cat')],
    4: [effect('laugh')],
    5: [effect('bubbles')],
    6: [effect('splash')],
    7: [effect('spray')],
    8: [effect('eat')],
    9: [effect('horse')],
    10: [effect('bird')],
    11: [effect('zap')],
    12: [effect('cloth')],
    13: [effect('rip')],
    14: [effect('gasp')],
  },
} satisfies TokenOptions;
