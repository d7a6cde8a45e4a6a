import { aside, cutTo, effect, moveBy, type TokenOptions } from '../../../common/drag/index.ts';

/** With everything that he buys she is an arm's length nearer. */
const comes = (sound: string) => [effect(sound), aside(moveBy('guest', { y: -3, scale: 0.012 }, 0.4))];

/** What can be bought takes money, who can be hired takes a bow tie; but some who live here are on the menu, and a rope has worked all its life. */
export default {
  wants: {
    1: 'tie',
    2: 'token',
    3: 'token',
    4: 'token',
    5: 'token',
    6: 'token',
    7: 'token',
    8: 'tie',
    9: 'token',
    10: 'token',
    11: 'tie',
    12: 'tie',
    13: 'tie',
  },
  /** Without the moon it is dark down there, no bucket comes without a rope, no livery without a tailor, no guest eats standing. */
  needs: { 5: [11], 2: [1], 13: [12], 7: [9] },
  closing: [effect('splash'), cutTo('sky')],
  runs: {
    1: comes('doorbell'),
    2: comes('coin'),
    3: comes('splash'),
    4: comes('swipe'),
    5: comes('magic'),
    6: comes('spray'),
    7: comes('bee'),
    8: comes('frog'),
    9: comes('pop'),
    10: comes('breeze'),
    11: comes('zap'),
    12: comes('cloth'),
    13: comes('tada'),
  },
} satisfies TokenOptions;
