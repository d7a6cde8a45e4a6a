import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** One thing is in the way of nearly all the others, and digging on only makes it grow. What it held up follows from each other. */
export default {
  needs: { 2: [1], 6: [5], 7: [2], 8: [6], 9: [1, 6] },
  closing: [effect('waves'), cutTo('surf')],
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'new', 6: 'new', 7: 'new', 8: 'new', 9: 'new' },
  runs: {
    1: [effect('waves')],
    2: [effect('splash')],
    3: [effect('cow')],
    4: [effect('hammer')],
    5: [effect('rise')],
    6: [effect('hammer')],
    7: [effect('pop')],
    8: [effect('engine')],
    9: [effect('coin')],
  },
} satisfies TokenOptions;
