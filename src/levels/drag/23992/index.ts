import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /**
   * The same juice in every jug; what is written on it is the excuse that each has been waiting for.
   * Four of them are not what they are dressed as: the tag, the mirror and the mosquito tell it.
   */
  wants: {
    1: 'meeting',
    2: 'dearest',
    3: 'evidence',
    4: 'handsOff',
    5: 'beauty',
    6: 'free',
    7: 'urgent',
    8: 'medicine',
    9: 'fair',
    10: 'takeBack',
  },
  /** Who has to see somebody else drink first: no case without a victim, no theft before the detective is busy, and so on. */
  needs: { 3: [7], 4: [3], 9: [5, 10], 2: [6], 1: [8] },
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
