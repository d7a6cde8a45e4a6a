import { aside, cutTo, effect, moveBy, type TokenOptions } from '../../../common/drag/index.ts';

/** With everything that he buys she is an arm's length moveBy. */
const comes = (sound: string) => [effect(sound), aside(moveBy('guest', { y: -6, scale: 0.02 }, 0.4))];

export default {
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
