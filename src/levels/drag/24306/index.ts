import { aside, cutTo, effect, hide, moveTo, sequence, type TokenOptions } from '../../../common/drag/index.ts';

/** Each gift is a stroke of the wiper. */
const wipe = (patch: number) => [
  moveTo('swing', { angle: 70 }, 0.18),
  hide(`smear${patch}`, 0.2),
  moveTo('swing', { angle: 0 }, 0.18),
];

export default {
  /** She misses what stood here; what does its work today? The last two are his, and he says the contrary. */
  asks: [8, 7, 2, 5, 10, 4, 6, 1, 9, 3],
  runs: {
    1: [hide('tears'), effect('creak'), ...wipe(2)],
    2: [effect('splash')],
    3: [effect('rain'), aside(sequence(...wipe(1)))],
    4: [effect('bonk'), ...wipe(4)],
    5: [effect('drumroll')],
    6: [effect('knock')],
    7: [effect('knock')],
    8: [effect('cloth'), ...wipe(5)],
    9: [effect('creak'), ...wipe(3)],
    10: [effect('tada')],
  },
  closing: [effect('creak'), cutTo('duty')],
} satisfies TokenOptions;
