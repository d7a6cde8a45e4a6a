import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  returns: true,
  closing: [effect('coin'), cutTo('estate')],
  runs: {
    1: [effect('tick')],
    2: [effect('coin')],
    3: [effect('coin')],
    4: [effect('squeal')],
    5: [effect('locked')],
    6: [effect('page')],
    7: [effect('eat')],
    8: [effect('steps')],
    9: [effect('bonk')],
    10: [effect('snap')],
    11: [effect('coin')],
    12: [effect('till')],
    13: [effect('rip')],
  },
} satisfies TokenOptions;
