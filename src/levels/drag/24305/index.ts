import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('horn'), cutTo('gap')],
  runs: {
    1: [effect('sweep')],
    2: [effect('splash')],
    3: [effect('splash')],
    4: [effect('bonk')],
    5: [effect('breeze')],
    6: [effect('creak')],
    7: [effect('clock')],
    8: [effect('zap')],
    9: [effect('cloth')],
    10: [effect('bonk')],
    11: [effect('toggle')],
    12: [effect('splash')],
    13: [effect('applause')],
    14: [effect('cloth')],
  },
} satisfies TokenOptions;
