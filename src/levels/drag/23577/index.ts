import { cutTo, effect, hide, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Who hides under the table plays an appliance himself; one sees what each has taken along. */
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
  /** One's work is the other's: no shadow without light, no drying without wind, no sweeping without shells; and she notices a hand on her neck until she watches television. */
  needs: { 6: [1], 7: [1], 9: [5], 11: [2] },
  closing: [cutTo('news', 0.1), say('fang')],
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
