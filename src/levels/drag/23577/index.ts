import { effect, say, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

export default {
  closing: [wear('fang', 'whole', 1), say('fang')],
  runs: {
    1: [effect('toggle'), show('frame')],
    2: [effect('ghost')],
    3: [effect('alarm')],
    4: [effect('jasmine')],
    5: [effect('toggle')],
    6: [effect('cat')],
    7: [effect('slap'), show('seat')],
    8: [effect('doorbell')],
    9: [effect('camera')],
    10: [effect('hmm')],
    11: [effect('steps')],
  },
} satisfies TokenOptions;
