import { cutTo, effect, type PileOptions, swap } from '../../../common/drag/index.ts';

/**
 * The coach comes to close the place, because nobody trains. When noodles run on his belt he wants to do better, hangs on the bar before
 * the window, and does not dare to let go until something soft lies below him. That way he kneads for the first time.
 */
export default {
  deals: 'open',
  dis: 74,
  /** A dog looks in at the window, under the trampoline it snows, and whoever treads grapes takes off her socks first. */
  needs: { 3: [10], 5: [1], 9: [12], 10: [5], 11: [8], 15: [10] },
  runs: { 1: [swap('coach', 'hanging'), effect('boing')], 5: [swap('hanging', 'amazed'), effect('slap')] },
  closing: [effect('sneak'), cutTo('open')],
} satisfies PileOptions;
