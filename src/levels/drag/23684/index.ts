import { effect, pause, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [swap('ye', 'grad'), pause(0.6)],
  runs: {
    2: [effect('eat')],
    6: [effect('bird')],
    9: [effect('slap')],
    10: [effect('cloth')],
    11: [effect('drumroll')],
  },
} satisfies TokenOptions;
