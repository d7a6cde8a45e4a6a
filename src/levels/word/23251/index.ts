import { hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** She has hired somebody to say it for her. */
export default {
  answering: [show('note'), loop('man', 'cheer')],
  right: [hide('note'), loop('man', 'idle'), strike('boy', 'coin', 'coin')],
  wrong: [hide('note'), loop('man', 'idle'), strike('girl', 'coin', 'coin')],
  won: [loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
