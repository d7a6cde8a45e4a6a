import { cutTo, loop, pause, type ReplyDuelOptions, say, show, strike } from '../../../common/word/index.ts';

/** The barber has two answers only; each wrong reply leaves a lock on the floor. What was really cut is put on show. */
export default {
  right: [say('yes'), loop('girl', 'cheer'), pause(0.6), loop('girl', 'idle')],
  wrong: ({ wrongs }) => [say('no'), show(`lock${wrongs}`), strike('girl', 'scissors', 'cut')],
  won: [cutTo('museum')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
