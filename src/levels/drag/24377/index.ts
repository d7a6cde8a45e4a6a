import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('last', 0.3), say('last')],
  runs: {
    3: [effect('brake')],
    4: [effect('eat')],
    5: [effect('fall')],
    8: [effect('cloth')],
    10: [effect('twinkle')],
  },
} satisfies TokenOptions;
