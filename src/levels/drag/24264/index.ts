import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [cutTo('end'), effect('magic')],
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'old', 6: 'new', 7: 'new', 8: 'new', 9: 'new', 10: 'new' },
  traps: [11],
  /** Noodles come last or get cold again, players need a gate, a bouquet its flowers, and the god of long life a peach to hold. */
  needs: { 2: [6, 7, 10], 5: [3], 8: [1], 9: [6] },
  runs: {
    1: [effect('magic')],
    2: [effect('pour')],
    3: [effect('wind')],
    4: [effect('bird')],
    5: [effect('tada')],
    6: [effect('eat')],
    7: [effect('tada')],
    8: [effect('engine')],
    9: [effect('write')],
    10: [effect('eat')],
  },
} satisfies TokenOptions;
