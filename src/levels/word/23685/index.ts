import {
  cutTo,
  effect,
  hide,
  loop,
  moveBy,
  pause,
  type ReplyDuelOptions,
  sequence,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** Up to the customer and back, the print on his cap with him. */
const delivers = ['nan', 'nan_pa'].map((name) =>
  sequence(moveBy(name, { x: -320 }, 0.25), moveBy(name, { x: 320 }, 0.35)),
);

/** Each round won smooths a print, each one lost leaves a new one. The judge puts a paw into the loser's face. */
export default {
  opening: [pause(1)],
  looks: { nan: '010212133', nv: '001101111' },
  before: { 5: [effect('brake'), together(...delivers)] },
  right: ({ rights }) => [hide(`print${rights}`, 0.4), strike('nan', 'paw', 'slap'), show('nan_pa')],
  wrong: ({ wrongs }) => [show(`fresh${wrongs}`, 0.2), strike('nv', 'paw', 'slap'), show('nv_pa')],
  won: [cutTo('street'), effect('pop')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
