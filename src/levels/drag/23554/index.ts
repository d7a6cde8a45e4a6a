import { cutTo, effect, hide, say, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Pairs are guarded by pairs: two sticks, two yolks, two glasses, two barrels. */
  needs: { 1: [8], 2: [10], 3: [10], 9: [7], 11: [9] },
  closing: [cutTo('night'), say('girl')],
  runs: {
    1: [effect('splash')],
    2: [effect('bonk')],
    3: [effect('bolt')],
    4: [effect('cow')],
    5: [effect('zip')],
    6: [effect('horn')],
    7: [hide('watch7'), effect('crack')],
    8: [hide('watch8'), effect('eat')],
    9: [hide('watch9'), effect('snap')],
    10: [hide('watch10'), effect('knock')],
    11: [effect('rip'), swap('boy', 'torn')],
  },
} satisfies TokenOptions;
