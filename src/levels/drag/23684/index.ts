import { effect, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [swap('ye', 'grad')],
  runs: {
    1: [effect('write')],
    2: [effect('eat')],
    3: [effect('magic')],
    4: [effect('duck')],
    5: [effect('jasmine')],
    6: [effect('bird')],
    7: [effect('tick')],
    8: [effect('cut')],
    9: [effect('slap')],
    10: [effect('cloth')],
    11: [effect('drumroll')],
  },
} satisfies TokenOptions;
