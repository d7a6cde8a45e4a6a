import { effect, loop, MIRRORED, moveTo, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won is a day off; the little tickets pile up. */
export default {
  talkSpeed: 10 / 1.5,
  before: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [i + 2, [effect('creak'), moveTo('map', { angle: i % 2 ? 1.6 : -1.6 }, 0.7)]]),
  ),
  score: MIRRORED,
  right: ({ rights }) => [show(`day${rights}`), strike('man', 'ticket', 'shock')],
  wrong: [strike('girl', 'ticket', 'shock')],
  won: [loop('man', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
