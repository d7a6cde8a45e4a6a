import { effect, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [say('who'), say('who2')],
  runs: {
    1: [effect('snore')],
    3: [effect('sweep')],
    5: [effect('brake')],
    8: [effect('train')],
    9: [effect('eat')],
    11: [effect('plane')],
  },
} satisfies TokenOptions;
