import { effect, hide, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [swap('queue', 'owners'), hide('ball'), show('last', 0.3), say('last')],
  runs: {
    1: [effect('phone')],
    2: [effect('tick')],
    3: [effect('brake')],
    4: [effect('eat')],
    5: [effect('fall')],
    6: [effect('splash')],
    7: [effect('steps')],
    8: [effect('cloth')],
    9: [effect('tab')],
    10: [effect('twinkle')],
    11: [effect('wind')],
    12: [effect('write')],
  },
} satisfies TokenOptions;
