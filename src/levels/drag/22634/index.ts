import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Each makes its noise as it takes its place; only he for whom they stand in sleeps on. */
export default {
  runs: {
    1: [effect('cow')],
    2: [effect('horse')],
    3: [effect('duck')],
    4: [effect('frog')],
    5: [effect('pig')],
    6: [effect('sheep')],
    7: [effect('alarm')],
    8: [effect('slap')],
    9: [effect('danger')],
    10: [effect('engine')],
    11: [effect('applause')],
    12: [effect('bridal')],
    13: [effect('doorbell')],
  },
  closing: [effect('kidsYay'), show('sun', 0.6), show('zzz')],
  delay: 2,
} satisfies PileOptions;
