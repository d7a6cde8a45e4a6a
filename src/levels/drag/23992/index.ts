import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** The same juice in every jug; what is written on it is the excuse that each has been waiting for. */
  wants: {
    1: 'meeting',
    2: 'free',
    3: 'evidence',
    4: 'handsOff',
    5: 'medicine',
    6: 'dearest',
    7: 'urgent',
    8: 'beauty',
    9: 'fair',
    10: 'takeBack',
  },
  closing: [cutTo('morning'), effect('chicken')],
  runs: {
    1: [effect('applause')],
    2: [effect('eat')],
    3: [effect('gasp')],
    4: [effect('ode')],
    5: [effect('hmm')],
    6: [effect('cry')],
    7: [effect('snore')],
    8: [effect('bee')],
    9: [effect('cry')],
    10: [effect('cry')],
  },
} satisfies TokenOptions;
