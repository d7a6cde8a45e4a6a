import { effect, pause, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('mum', 0.4), pause(0.6)],
  runs: {
    4: [effect('reward')],
    8: [effect('coin')],
    12: [effect('tada')],
    13: [effect('spray')],
    14: [effect('door')],
  },
} satisfies TokenOptions;
