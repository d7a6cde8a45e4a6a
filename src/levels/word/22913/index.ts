import { loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** The page lets the ruler come down on the loser's desk. */
export default {
  right: [strike('oldMan', 'ruler', 'slap', 'desk1')],
  wrong: [strike('girl', 'ruler', 'slap', 'desk2')],
  won: [loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
