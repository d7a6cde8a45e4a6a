import { effect, hide, loop, pause, type ReplyDuelOptions, show } from '../../../common/word/index.ts';

/** The same wardrobe as for a morning on the ice, for a night of dancing. */
const picked = [effect('cloth'), show('smoke'), pause(0.3), hide('smoke', 0.3)];

export default {
  score: { kind: 'all' },
  sides: 'LLRLLR',
  right: picked,
  wrong: picked,
  won: [effect('drumroll'), loop('nvSk', 'cheer'), loop('nanSk', 'cheer')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
