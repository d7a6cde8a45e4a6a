import { bump, effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Each makes its noise as it takes its place; the roofs are full of it. Only he for whom they stand in sleeps on. */
export default {
  runs: {
    1: [effect('cow'), show('cry1', 0.1), bump('cry1')],
    2: [effect('horse'), show('cry2', 0.1), bump('cry2')],
    3: [effect('duck'), show('cry3', 0.1), bump('cry3')],
    4: [effect('frog'), show('cry4', 0.1), bump('cry4')],
    5: [effect('pig'), show('cry5', 0.1), bump('cry5')],
    6: [effect('sheep'), show('cry6', 0.1), bump('cry6')],
    7: [effect('alarm'), show('cry7', 0.1), bump('cry7')],
    8: [effect('slap'), show('cry8', 0.1), bump('cry8')],
    9: [effect('danger'), show('cry9', 0.1), bump('cry9')],
    10: [effect('engine'), show('cry10', 0.1), bump('cry10')],
    11: [effect('applause'), show('cry11', 0.1), bump('cry11')],
    12: [effect('bridal'), show('cry12', 0.1), bump('cry12')],
    13: [effect('doorbell'), show('cry13', 0.1), bump('cry13')],
  },
  closing: [effect('kidsYay'), show('sun', 0.6), show('zzz')],
} satisfies PileOptions;
