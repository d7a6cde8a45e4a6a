import { effect, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show(['day', 'morning'], 0.6), effect('chicken'), say('end')],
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
