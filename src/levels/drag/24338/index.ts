import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * The sign asks for silence, which is her name: she stays, and everything else gets loud. The wrong clock makes it quieter still.
 * Nobody cheers for an empty yard.
 */
export default {
  needs: { 3: [1], 5: [1], 8: [7], 10: [2, 4] },
  closing: [effect('cheer'), cutTo('finish')],
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'old', 6: 'new', 7: 'new', 8: 'new', 9: 'new', 10: 'new' },
  traps: [11],
  runs: {
    1: [effect('cheer')],
    2: [effect('bonk')],
    3: [effect('bustle')],
    4: [effect('twinkle')],
    5: [effect('kidsYay')],
    6: [effect('bird')],
    7: [effect('magic')],
    8: [effect('rise')],
    9: [effect('page')],
    10: [effect('bustle')],
  },
} satisfies TokenOptions;
