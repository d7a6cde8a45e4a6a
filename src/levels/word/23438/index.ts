/*
 * Runs the duel of replies: a telephone and a lamp interrupt it, and a towel flies after each
 * answer.
 */
import {
  cutTo,
  effect,
  hide,
  loop,
  pause,
  type ReplyDuelOptions,
  shake,
  show,
  strike,
} from '../../../common/word/index.ts';

/** The towel goes to whoever has lost the round. */
export default {
  opening: [pause(1)],
  before: { 7: [show('calls', 0.2), effect('phone'), shake('calls')] },
  acts: {
    7: { on: 'calls', line: 'phone', insists: true, runs: [hide('calls', 0.3)] },
    9: { on: 'lamp', line: 'dark', insists: true, runs: [effect('click'), show('dark')] },
  },
  // With `rights` at 3 this shows tidy3; the pictures go from tidy1 to tidy9.
  right: ({ rights }) => [show(`tidy${rights}`), strike('nan', 'towel', 'slap')],
  wrong: [hide('calls'), strike('nv', 'towel', 'slap')],
  won: [cutTo('after'), effect('bonk')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
