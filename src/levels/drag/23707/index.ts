import { cutTo, effect, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('sea'), cutTo('sea')],
  opening: [pause(1), say('c')],
  runs: {
    1: [effect('splash')],
    2: [effect('cloth')],
    3: [effect('cloth')],
    4: [effect('boing')],
    5: [effect('splash')],
    6: [effect('zip')],
    7: [effect('cloth')],
    8: [effect('rise')],
    9: [effect('wind')],
    10: [effect('page')],
  },
} satisfies TokenOptions;
