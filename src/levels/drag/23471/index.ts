import { effect, moveTo, type StripOptions } from '../../../common/drag/index.ts';

/** 郝尚良 has the large drum already. */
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
  touchMoveOffset: 130,
  closing: [effect('drumroll'), moveTo('board', { y: -80 }, 0.7)],
  deductTime: 0,
} satisfies StripOptions;
