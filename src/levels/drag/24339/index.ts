/*
 * Sets the rules of a level in which six things want the old token and seven the new; each runs
 * one effect, and the closing cuts to the wall picture.
 */
import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * 25 waits for both 28 and 31, and 28 for 31, so 31 comes first.
 */
export default {
  closing: [effect('camera'), cutTo('wall')],
  wants: {
    4: 'old',
    5: 'old',
    10: 'old',
    21: 'old',
    22: 'old',
    23: 'old',
    25: 'new',
    26: 'new',
    27: 'new',
    28: 'new',
    29: 'new',
    30: 'new',
    31: 'new',
  },
  // No bride without a groom, and no child without both.
  needs: { 28: [31], 25: [28, 31] },
  runs: {
    4: [effect('hmm')],
    5: [effect('cloth')],
    10: [effect('waves')],
    21: [effect('camera')],
    22: [effect('kiss')],
    23: [effect('dog')],
    25: [effect('yawn')],
    26: [effect('pop')],
    27: [effect('steps')],
    28: [effect('bridal')],
    29: [effect('knock')],
    30: [effect('write')],
    31: [effect('phone')],
  },
} satisfies TokenOptions;
