import { effect, moveTo, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: {
    1: [effect('creak')],
    2: [effect('splash')],
    3: [effect('rain')],
    4: [effect('bonk')],
    5: [effect('drumroll')],
    6: [effect('knock')],
    7: [effect('knock')],
    8: [effect('cloth')],
    9: [effect('creak')],
    10: [effect('tada')],
  },
  closing: [effect('brake'), moveTo('bus', { x: 60 }, 0.9, 'quadOut'), say('end')],
} satisfies TokenOptions;
