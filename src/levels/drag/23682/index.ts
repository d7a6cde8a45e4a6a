import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: {
    1: [effect('frog')],
    2: [effect('chicken')],
    8: [effect('magic')],
    9: [effect('drip')],
    14: [effect('snore')],
  },
} satisfies TokenOptions;
