import { effect, moveTo, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  returns: true,
  closing: [
    say('plan'),
    show('marble'),
    moveTo('marble', { x: 4, y: -218 }, 0.5, 'quadIn'),
    swap('guo', 'glad'),
    effect('coin'),
  ],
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
