import { cutTo, effect, loop, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Mother has a question for each thing; then it lies in its open locker. */
const opens = (step: number) => [...(step > 1 ? [show(`i${step - 1}`, 0.2)] : []), effect('door')];

export default {
  before: Object.fromEntries(Array.from({ length: 11 }, (_, i) => [i + 1, opens(i + 1)])),
  right: [effect('coin'), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: [strike('girl')],
  won: [effect('door'), cutTo('secret')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
