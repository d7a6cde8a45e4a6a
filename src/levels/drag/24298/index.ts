import { effect, hide, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('bustle'), hide('next', 0.4), show('queue', 0.5), say('queue')],
  runs: {
    1: [effect('till')],
    2: [effect('eat')],
    3: [effect('cloth')],
    4: [effect('cloth')],
    5: [effect('boom')],
    6: [effect('crack')],
    7: [effect('cloth')],
    8: [effect('steps')],
    9: [effect('twinkle')],
  },
} satisfies TokenOptions;
