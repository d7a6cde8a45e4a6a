import { effect, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Behind the door is another door. */
export default {
  right: [strike('girl', 'candy', 'pop')],
  wrong: [strike('nan', 'candy', 'pop')],
  won: [effect('door'), show('men2'), loop('panguan', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
