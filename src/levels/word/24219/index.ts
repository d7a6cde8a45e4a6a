import { loop, MIRRORED, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Who rhymes better sells better. */
export default {
  score: MIRRORED,
  right: [strike('girl', 'sock', 'coin')],
  wrong: [strike('boy', 'slipper', 'slap')],
  won: [show('duan'), loop('boy', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
