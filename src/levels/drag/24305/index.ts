import { effect, hide, moveBy, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [
    hide(['giant', 'cat']),
    show(['rest', 'catFree', 'hushed']),
    ...['arms', 'new_4', 'new_7', 'new_9'].map((part) => moveBy(part, { y: -60 }, 0)),
    effect('horn'),
  ],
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
