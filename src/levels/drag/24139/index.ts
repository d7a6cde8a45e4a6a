import { bump, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('kidsYay'), bump('kid'), bump('nai')],
  runs: {
    1: [effect('splash')],
    2: [effect('creak')],
    3: [effect('rise')],
    4: [effect('engine')],
    5: [effect('eat')],
    6: [effect('pour')],
    7: [effect('chicken')],
    8: [effect('twinkle')],
    9: [effect('swoosh')],
    10: [effect('cloth')],
    11: [effect('twinkle')],
    12: [effect('kidsYay')],
    13: [effect('bonk')],
  },
} satisfies TokenOptions;
