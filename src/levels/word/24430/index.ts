import {
  effect,
  hearts,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** Sweet words go through, and something to eat with them; others hit all three. Behind the car the queue grows. */
export default {
  opening: [pause(1)],
  score: hearts(3, true),
  looks: { nv: '010213234', ma: '100121324', nan: '001210203' },
  before: (step) => [show(`jam${step}`, 0.2), ...(step % 3 === 0 ? [effect('horn')] : [])],
  right: ({ rights }) => [effect('right'), land(`snack${rights}`), loop('ma', 'cheer'), pause(0.8), loop('ma', 'idle')],
  // The second reply offends husband and wife, the third one his mother.
  wrong: ({ reply }) => (reply === 'b' ? [together(strike('nan', 'orange'), strike('nv'))] : [strike('ma', 'orange')]),
  won: [loop('nan', 'hit')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
