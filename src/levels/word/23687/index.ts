import { loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** The judge needs a fresh sample for every verdict. */
export default {
  right: [strike('laotou', 'ladle')],
  wrong: [strike('nv', 'ladle')],
  won: [loop('laotou', 'cheer'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
