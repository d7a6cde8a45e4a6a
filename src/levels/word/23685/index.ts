import {
  aside,
  bump,
  cutTo,
  effect,
  hide,
  loop,
  pause,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** The judge is glad of each reply that leaves him out, and wipes a print away; each one lost leaves a new one. His seal meets the loser's head. */
export default {
  opening: [pause(0.2)],
  looks: { nan: '010310321', nv: '010101011', panguan: '000000012' },
  // What he speaks of shows itself.
  before: Object.fromEntries(
    Object.entries({ 4: 'print9', 5: 'sign', 6: 'number', 7: 'flower' }).map(([round, thing]) => [
      round,
      [aside(pause(0.7), bump(thing), pause(0.3), bump(thing))],
    ]),
  ),
  right: ({ rights }) => [hide(`print${rights}`, 0.4), strike('nan', 'paw', 'slap'), show('nan_pa')],
  wrong: ({ wrongs }) => [show(`fresh${wrongs}`, 0.2), strike('nv', 'paw', 'slap'), show('nv_pa')],
  won: [cutTo('street'), effect('pop')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
