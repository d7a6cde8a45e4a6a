import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('fang', 0.4), say('fang')],
  runs: {
    1: [effect('toggle')],
    2: [effect('ghost')],
    3: [effect('alarm')],
    4: [effect('jasmine')],
    5: [effect('toggle')],
    6: [effect('cat')],
    7: [effect('slap')],
    8: [effect('doorbell')],
    9: [effect('camera')],
    10: [effect('hmm')],
    11: [effect('steps')],
  },
} satisfies TokenOptions;
