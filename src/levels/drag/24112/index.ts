import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('splash'), cutTo('base')],
  runs: {
    1: [effect('zip')],
    2: [effect('steps')],
    3: [effect('dog')],
    4: [effect('wind')],
    5: [effect('knock')],
    6: [effect('duck')],
    7: [effect('click')],
    8: [effect('magic')],
    9: [effect('tada')],
    10: [effect('train')],
  },
} satisfies TokenOptions;
