import { loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The towel goes to whoever has lost the round. */
export default {
  right: ({ rights }) => [show(`snack${rights}`), strike('nan', 'towel', 'slap')],
  wrong: [strike('nv', 'towel', 'slap')],
  won: [loop('nan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
