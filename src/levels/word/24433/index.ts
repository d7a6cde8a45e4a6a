import { effect, loop, type ReplyDuelOptions } from '../../../common/word/index.ts';
import { puttingOn } from '../24434/index.ts';

/** The same wardrobe as for a morning on the ice, for a night of dancing. */
export default {
  score: { kind: 'all' },
  sides: 'LLRLLR',
  right: puttingOn('a'),
  wrong: puttingOn('b'),
  won: [effect('drumroll'), loop('nvSk', 'cheer'), loop('nanSk', 'cheer')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
