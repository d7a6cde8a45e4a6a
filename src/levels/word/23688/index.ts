/*
 * Scripts the duel under the bird: each question brings a new sight, each right answer a guest and
 * each wrong one a thrown shoe.
 */
import {
  aside,
  bump,
  cutTo,
  effect,
  hide,
  land,
  loop,
  moveBy,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** What pleases the bird brings an audience, on water, rail and land; what does not brings shoes. */
export default {
  looks: { oldMan: '021340254', girl: '011200213' },
  // The sight of the last question goes before the next comes; the first has none to hide. Rain
  // falls through questions 7 and 8 and stops at 9.
  before: (step) => [
    ...(step > 1 ? [hide(`does${step - 1}`)] : []),
    show(`does${step}`),
    bump('bird'),
    bump(`does${step}`),
    ...(step === 7 ? [show('rain', 0.3)] : step === 9 ? [hide('rain', 0.3)] : []),
  ],
  acts: { 8: { on: 'bird', line: 'sings', insists: true, runs: [effect('bird'), bump('bird')] } },
  // The notes rise by 60, vanish and go back by 60 unseen, so they start from the same place next
  // time.
  right: ({ rights }) => [
    effect('bird'),
    bump('bird'),
    show('notes'),
    aside(moveBy('notes', { y: 60 }, 0.6), hide('notes', 0.2), moveBy('notes', { y: -60 }, 0.1)),
    land(`guest${rights}`),
    strike('oldMan'),
  ],
  // Shoes are numbered by wrong answers so far, not by question.
  wrong: ({ wrongs }) => [strike('girl', 'thrown'), land(`lies${wrongs}`, 'bonk')],
  won: [effect('bird'), bump('bird'), cutTo('concert')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
