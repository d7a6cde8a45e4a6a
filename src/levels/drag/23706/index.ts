import { effect, pause, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/** Everybody waits for somebody else, and all of them for the one on the telephone, which is not plugged in.
 * Two wait for each other, until the screen goes dark. */
export default {
  needs: { 8: [14], 7: [8], 6: [7], 4: [6], 5: [1], 10: [5], 9: [10], 11: [14], 12: [11] },
  opening: [pause(1), say('hello')],
  closing: [effect('doorbell'), show('outside', 0.3)],
  runs: {
    1: [effect('write')],
    2: [effect('toggle')],
    3: [effect('pour')],
    4: [effect('snap')],
    5: [effect('boing')],
    6: [effect('click')],
    7: [effect('slap')],
    8: [effect('chicken')],
    9: [effect('click')],
    10: [effect('swoosh')],
    11: [effect('swoosh')],
    12: [effect('boing')],
    14: [effect('wind')],
  },
} satisfies TokenOptions;
