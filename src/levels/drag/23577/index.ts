import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('fang', 0.4), say('fang')],
  runs: {
    3: [effect('alarm')],
    6: [effect('cat')],
    7: [effect('slap')],
    8: [effect('doorbell')],
    11: [effect('steps')],
  },
} satisfies TokenOptions;
