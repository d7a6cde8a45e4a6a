import { effect, hide, say, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

export default {
  /** Whoever has signed plays an appliance himself; one sees from the note what each is good at. */
  wants: {
    1: 'ye',
    2: 'bai',
    3: 'mum',
    4: 'nai',
    5: 'guo',
    6: 'cat',
    7: 'nuo',
    8: 'ma',
    9: 'ke',
    10: 'he',
    11: 'shi',
  },
  /** One's work is the other's: no shadow without light, no drying without wind, no sweeping without shells. */
  needs: { 6: [1], 9: [5], 11: [2] },
  closing: [wear('fang', 'whole', 1), say('fang')],
  runs: {
    1: [effect('toggle'), show(['frame', 'shells'])],
    2: [effect('ghost')],
    3: [effect('alarm')],
    4: [effect('jasmine')],
    5: [effect('toggle')],
    6: [effect('cat'), hide('shells', 0.3)],
    7: [effect('slap'), show('seat')],
    8: [effect('doorbell')],
    9: [effect('camera')],
    10: [effect('hmm')],
    11: [effect('steps')],
  },
} satisfies TokenOptions;
