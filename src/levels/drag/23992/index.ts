import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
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
