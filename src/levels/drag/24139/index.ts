import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: {
    1: [effect('splash')],
    4: [effect('engine')],
    7: [effect('chicken')],
    9: [effect('swoosh')],
    11: [effect('twinkle')],
  },
} satisfies TokenOptions;
