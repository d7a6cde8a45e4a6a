import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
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
