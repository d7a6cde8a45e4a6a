import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('foe', 0.4), say('foe')],
  runs: {
    1: [effect('camera')],
    2: [effect('swoosh')],
    3: [effect('page')],
    4: [effect('horse')],
    5: [effect('bonk')],
    6: [effect('till')],
    7: [effect('coin')],
    8: [effect('zap')],
    9: [effect('jasmine')],
    10: [effect('snap')],
    11: [effect('click')],
    12: [effect('spray')],
    13: [effect('phone')],
    14: [effect('saw')],
    15: [effect('cloth')],
  },
} satisfies TokenOptions;
