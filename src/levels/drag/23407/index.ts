import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Each sight has a name that nobody but its landlady would have thought of. */
  wants: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, `sign${i + 1}`])),
  closing: [cutTo('dusk')],
  runs: {
    1: [effect('splash')],
    2: [effect('camera')],
    3: [effect('cloth')],
    4: [effect('cat')],
    6: [effect('splash')],
    7: [effect('magic')],
    8: [effect('chicken')],
    9: [effect('creak')],
    10: [effect('sea')],
    11: [effect('fire')],
    12: [effect('wind')],
  },
} satisfies TokenOptions;
