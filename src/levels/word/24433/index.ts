import { cutTo, effect, loop, type ReplyDuelOptions, shake, together } from '../../../common/word/index.ts';
import { puttingOn } from '../24434/index.ts';
import { COPYING } from './street.ts';

const copying = COPYING.map((_, i) => `copy${i + 1}`);

/** The same wardrobe as for a morning on the ice, for a night of dancing. What she puts on, all put on. */
export default {
  score: { kind: 'all' },
  sides: 'LLRLLR',
  looks: { nvSk: '010123', ...Object.fromEntries(copying.map((who) => [who, '010123'])) },
  right: puttingOn('a', copying),
  wrong: (now) => [...puttingOn('b', copying)(now), together(...copying.map((who) => shake(who)))],
  won: [effect('swoosh'), cutTo('street'), effect('drumroll')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
