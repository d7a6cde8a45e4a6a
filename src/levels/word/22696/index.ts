import { bump, effect, loop, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Locker after locker opens; mother has a question for each thing, then it lies on the floor. */
const opens = (step: number) => [
  ...(step > 1 ? [show(`item${step - 1}`, 0.2), bump(`item${step - 1}`)] : []),
  effect('door'),
];

export default {
  before: Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, opens(i + 1)])),
  right: [effect('coin'), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: [strike('girl', 'receipt', 'slap')],
  won: [show('receipt'), loop('mon', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
