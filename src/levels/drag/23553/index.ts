import { effect, hide, remark, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Somebody in the wardrobe talks to herself, and he takes it for the wardrobe. */
  asks: [4, 11, 2, 3, 8, 5, 10, 7, 6, 9, 1, 12],
  finger: true,
  /** What lives under the floor only he can see, with his torch. */
  needs: { 6: ['lit'] },
  rules: [
    { on: 'torch', needs: ['area_7'], done: 'lit', runs: [effect('toggle'), show('mice'), remark('lit')] },
    { on: 'torch', again: true, runs: [remark('shi')] },
  ],
  closing: [
    show('day', 0.5),
    hide(['白帕说', 'bai', 'shi', 'door', 'moon', 'new_10']),
    show(['porter', 'leaving', 'gown']),
    effect('creak'),
  ],
  runs: {
    1: [effect('hammer')],
    2: [effect('cloth')],
    3: [effect('glass')],
    4: [effect('magic')],
    5: [effect('glass')],
    6: [hide('mice'), effect('squeal')],
    7: [effect('laugh')],
    8: [effect('clock')],
    9: [effect('hmm')],
    10: [effect('cloth')],
    11: [effect('creak')],
    12: [effect('till')],
  },
} satisfies TokenOptions;
