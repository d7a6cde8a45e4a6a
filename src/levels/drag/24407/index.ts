import { cutTo, effect, hide, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

/** What bears fire is heated, what would melt or burn is wrapped up. */
export default {
  wants: {
    1: 'coal',
    2: 'wool',
    3: 'coal',
    4: 'coal',
    5: 'wool',
    6: 'wool',
    7: 'coal',
    8: 'wool',
    9: 'coal',
    10: 'coal',
    11: 'wool',
    12: 'coal',
    13: 'wool',
    14: 'wool',
    15: 'wool',
    16: 'coal',
  },
  /** What is warm melts what is not wrapped yet, and what is cold cools what is warm already. */
  needs: { 1: [8], 9: [16], 10: [7], 11: [1], 12: [14], 15: [2] },
  closing: [effect('creak'), cutTo('igloo')],
  runs: {
    1: [effect('fire'), show('mild', 0.6)],
    2: [effect('snap')],
    3: [effect('fire')],
    4: [effect('eat')],
    5: [effect('cloth')],
    6: [effect('cloth')],
    7: [effect('pour')],
    8: [effect('cloth'), hide('wind', 0.3)],
    9: [effect('bubbles')],
    10: [effect('drink')],
    11: [effect('magic')],
    12: [effect('fire'), show('warm', 0.6), swap('snowman', 'puddle')],
    13: [effect('squeal')],
    14: [effect('page')],
    15: [effect('cloth')],
    16: [effect('spray')],
  },
} satisfies TokenOptions;
