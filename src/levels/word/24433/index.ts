import {
  bump,
  cutTo,
  effect,
  loop,
  pause,
  type ReplyDuelOptions,
  shake,
  swap,
  together,
  wear,
} from '../../../common/word/index.ts';
import { puttingOn } from '../24434/index.ts';
import { COPYING } from './street.ts';

const copying = COPYING.map((_, i) => `copy${i + 1}`);

/** The same wardrobe as for a morning on the ice, for a night of dancing. What she puts on, all put on. */
export default {
  score: { kind: 'all' },
  sides: 'LLRLLR',
  looks: {
    nvSk: '010123',
    granny: '012345',
    ...Object.fromEntries(copying.map((who) => [who, '010123'])),
  },
  right: (now) => [
    ...puttingOn('a', copying)(now),
    swap(`waiting${now.step}`, `lit${now.step}`),
    bump(`lit${now.step}`),
    effect('twinkle'),
  ],
  // The lantern of this choice goes out, and stays out to the end.
  wrong: (now) => [
    wear('granny', 'head', 6),
    ...puttingOn('b', copying)(now),
    effect('bonk'),
    swap(`waiting${now.step}`, `out${now.step}`),
    bump(`out${now.step}`),
    together(shake('nvSk'), ...copying.map((who) => shake(who))),
    pause(0.5),
  ],
  won: [effect('swoosh'), cutTo('street'), effect('drumroll')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
