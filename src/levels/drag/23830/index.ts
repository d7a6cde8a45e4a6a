import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('foe', 0.4), say('foe')],
  runs: {
    2: [effect('swoosh')],
    4: [effect('horse')],
    7: [effect('coin')],
    9: [effect('jasmine')],
    14: [effect('saw')],
  },
} satisfies TokenOptions;
