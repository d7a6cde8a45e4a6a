import { bump, effect, hide, loop, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Locker after locker opens; mother has a question for each. */
const opens = (step: number) => [
  ...(step > 1 ? [hide(`item${step - 1}`)] : []),
  effect('door'),
  show(`item${step}`),
  bump(`item${step}`),
];

export default {
  before: Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, opens(i + 1)])),
  right: [effect('coin'), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: [strike('girl', 'receipt', 'slap')],
  won: [show('receipt'), loop('mon', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
