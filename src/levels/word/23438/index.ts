import { loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** The towel goes to whoever has lost the round. */
export default {
  right: [strike('nan', 'towel', 'slap')],
  wrong: [strike('nv', 'towel', 'slap')],
  won: [loop('nan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
