import { bump, effect, hide, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [
    hide('new_8'),
    show('dawn', 0.6),
    effect('chicken'),
    swap('guo', 'glad'),
    show('marked', 0.2),
    bump('marked'),
  ],
  runs: {
    1: [effect('frog')],
    2: [effect('chicken')],
    3: [effect('wind')],
    4: [effect('rise')],
    5: [effect('rise')],
    6: [effect('eat')],
    7: [effect('pop')],
    8: [effect('magic')],
    9: [effect('drip')],
    10: [effect('breeze')],
    11: [effect('cheer')],
    12: [effect('laugh')],
    14: [effect('snore')],
  },
} satisfies TokenOptions;
