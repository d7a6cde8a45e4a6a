import { aside, cutTo, effect, moveTo, type StripOptions } from '../../../common/drag/index.ts';

/** 郝尚良 has the large drum already. At last one sees where one paddle takes them. */
export default {
  initShowNodeList: ['35'],
  runs: {
    1: [effect('bonk')],
    2: [effect('knock')],
    3: [effect('crack')],
    4: [effect('till')],
    5: [effect('knock')],
    6: [effect('bonk')],
    7: [effect('tab')],
    8: [effect('jasmine')],
    9: [effect('splash')],
    10: [effect('hammer')],
    11: [effect('sweep')],
    12: [effect('twinkle')],
    13: [effect('pop')],
    14: [effect('drumroll')],
    15: [effect('waves')],
  },
  /** Either washes feet, either holds a meal, either holds water or goes over a head: there the boat decides. */
  groups: { 21: [1, 11], 22: [4, 13], 23: [9, 10] },
  touchMoveOffset: 20,
  closing: [effect('drumroll'), cutTo('adrift'), aside(moveTo('crew', { angle: -24 }, 1.6))],
  deductTime: 0,
} satisfies StripOptions;
