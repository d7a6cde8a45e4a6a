import { effect, moveTo, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  finger: true,
  closing: [show('note', 0.3), moveTo('note', { x: 70, y: -150, angle: -6 }, 1.2), swap('shi', 'glad'), say('note')],
  runs: {
    1: [effect('hammer')],
    2: [effect('cloth')],
    3: [effect('glass')],
    4: [effect('magic')],
    5: [effect('glass')],
    6: [effect('squeal')],
    7: [effect('laugh')],
    8: [effect('clock')],
    9: [effect('hmm')],
    10: [effect('cloth')],
    11: [effect('creak')],
    12: [effect('till')],
  },
} satisfies TokenOptions;
