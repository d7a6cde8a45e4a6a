import { effect, MIRRORED, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Called by habit, the parents come out of their own bedroom. */
export default {
  score: MIRRORED,
  right: ({ rights }) => [show(`dish${rights}`), strike('nv', 'pan')],
  wrong: [strike('nan', 'pan')],
  won: [effect('door'), show(['ma', 'ba'])],
  lost: [effect('door'), show(['ma', 'ba'])],
} satisfies ReplyDuelOptions;
