import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** His mother asks who does what at the bank. Then she smells, hears and sees what gives him away. */
  asks: [2, 3, 8, 11, 7, 4, 12, 6, 5, 9, 13, 10, 1, 14],
  closing: [effect('laugh'), cutTo('hall')],
  runs: {
    1: [effect('slap')],
    2: [effect('steps')],
    3: [effect('close')],
    4: [effect('reward')],
    5: [effect('clock')],
    6: [effect('coin')],
    7: [effect('boing')],
    8: [effect('coin')],
    9: [effect('swoosh')],
    10: [effect('steps')],
    11: [effect('phone')],
    12: [effect('tada')],
    13: [effect('spray')],
    14: [effect('door')],
  },
} satisfies TokenOptions;
