import { hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The teacher's chalk flies at whoever loses the round. */
export default {
  right: [strike('boy', 'chalk', 'pop')],
  wrong: [strike('girl', 'chalk', 'pop')],
  won: [hide('worm'), show('cocoon'), loop('girl', 'cheer'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
