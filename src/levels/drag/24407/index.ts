import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('creak'), show('out', 0.4), say('out')],
  runs: {
    2: [effect('snap')],
    4: [effect('eat')],
    8: [effect('cloth')],
    9: [effect('bubbles')],
    11: [effect('magic')],
    16: [effect('spray')],
  },
} satisfies TokenOptions;
