import { cutTo, effect, hide, pause, remark, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Somebody in the wardrobe talks to herself, and he takes it for the wardrobe. */
  asks: [4, 11, 2, 3, 8, 5, 10, 7, 6, 9, 1, 12],
  finger: true,
  /** What lives under the floor only he can see, with his torch. */
  needs: { 6: ['lit'] },
  rules: [
    { on: 'torch', needs: ['area_7'], done: 'lit', runs: [effect('toggle'), show('mice'), remark('lit')] },
    // She has everything now but the courage, and what she lacks for that he has bought already.
    { on: 'new_10', do: 'drop', onto: 'bai', needs: ['area_12'], done: 'dressed', runs: [effect('cloth')] },
    { on: 'torch', again: true, runs: [remark('shi')] },
  ],
  closing: [effect('creak'), cutTo('morning')],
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
    12: [effect('till'), pause(1.8), remark('out')],
  },
} satisfies TokenOptions;
