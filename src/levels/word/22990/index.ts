import { loop, MIRRORED, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won is a day off; the little tickets pile up. */
export default {
  score: MIRRORED,
  right: ({ rights }) => [show(`day${rights}`), strike('man', 'ticket', 'shock')],
  wrong: [strike('girl', 'ticket', 'shock')],
  won: [loop('man', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
