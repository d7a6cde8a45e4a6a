import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** What he has promised has to be found in one rented room. She must not see the pot before the rest. */
export default {
  wants: {
    1: 'sea',
    2: 'snow',
    3: 'horse',
    4: 'castle',
    5: 'star',
    6: 'flower',
    7: 'film',
    8: 'volcano',
    9: 'plane',
    10: 'prize',
    11: 'press',
    12: 'dive',
  },
  needs: { 8: [1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12], 12: [1] },
  runs: { 2: [effect('wind')], 7: [effect('cloth')], 9: [effect('plane')], 11: [effect('camera')] },
  // The thirteenth slip is hers.
  closing: [cutTo('dusk')],
} satisfies TokenOptions;
