import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('burp'), cutTo('dive')],
  returns: true,
  touchMoveOffset: 0,
  runs: {
    1: [effect('burp')],
    2: [effect('snap')],
    3: [effect('pop')],
    4: [effect('sting')],
    5: [effect('spray')],
    6: [effect('dog')],
    7: [effect('splash')],
    8: [effect('sneak')],
    9: [effect('frog')],
    10: [effect('bubbles')],
    11: [effect('bubbles')],
    12: [effect('pop')],
  },
} satisfies TokenOptions;
