import { effect, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** In the end the bag opens by itself, and there are two books in it. */
export default {
  right: [strike('boy', 'chalk', 'pop')],
  wrong: [strike('girl', 'excuse', 'pop')],
  won: [show('books'), effect('pop')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
