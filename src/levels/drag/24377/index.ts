import { cutTo, effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [cutTo('rich'), say('last')],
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
