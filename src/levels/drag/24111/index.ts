import { effect, say, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

export default {
  closing: [show('spring', 0.6), effect('bird'), wear('ye', 'whole'), say('spring'), show('rent', 0.4)],
  runs: {
    1: [effect('snore')],
    2: [effect('squeal')],
    3: [effect('chicken')],
    4: [effect('bird')],
    5: [effect('dog')],
    6: [effect('sheep')],
    7: [effect('squeal')],
    8: [effect('cow')],
    9: [effect('eat')],
    10: [effect('dog')],
    11: [effect('bird')],
    12: [effect('sneak')],
  },
} satisfies TokenOptions;
