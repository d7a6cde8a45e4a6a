import { effect, loop, MIRRORED, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won puts another bowl before him. */
export default {
  score: MIRRORED,
  right: ({ rights }) => [show(`bowl${rights}`), effect('eat'), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: [strike('girl', 'spoon')],
  won: [loop('mon', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
