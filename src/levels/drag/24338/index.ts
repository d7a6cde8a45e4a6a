import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'old', 6: 'new', 7: 'new', 8: 'new', 9: 'new', 10: 'new' },
  traps: [11],
  runs: {
    1: [effect('cheer')],
    3: [effect('bustle')],
    4: [effect('twinkle')],
    5: [effect('kidsYay')],
    6: [effect('bird')],
    8: [effect('rise')],
  },
} satisfies TokenOptions;
