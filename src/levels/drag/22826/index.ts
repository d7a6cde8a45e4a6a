import { cutTo, effect, type PileOptions, swap } from '../../../common/drag/index.ts';

/** The coach comes to close the place, because nobody trains, and gives his ball away only when something runs on the belt. In the end he kneads. */
export default {
  deals: 'open',
  dis: 74,
  /** A dog looks in at the window, under the trampoline it snows, and whoever treads grapes takes off her socks first. */
  needs: { 3: [10], 5: [1], 9: [12], 11: [8], 15: [10] },
  runs: { 1: [swap('coach', 'amazed'), effect('boing')] },
  closing: [effect('sneak'), cutTo('open')],
} satisfies PileOptions;
