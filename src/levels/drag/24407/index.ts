import { cutTo, effect, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** While it draws, no stove helps; and the beard is frozen to the gown. */
  needs: { 1: [8], 15: [2] },
  closing: [effect('creak'), cutTo('igloo')],
  runs: {
    1: [effect('fire'), show('mild', 0.6)],
    2: [effect('snap')],
    3: [effect('fire')],
    4: [effect('eat')],
    5: [effect('cloth')],
    6: [effect('cloth')],
    7: [effect('pour')],
    8: [effect('cloth')],
    9: [effect('bubbles')],
    10: [effect('drink')],
    11: [effect('magic')],
    12: [effect('fire'), show('warm', 0.6)],
    13: [effect('squeal')],
    14: [effect('page')],
    15: [effect('cloth')],
    16: [effect('spray')],
  },
} satisfies TokenOptions;
