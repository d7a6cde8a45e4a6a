import {
  aside,
  bump,
  cutTo,
  effect,
  hearts,
  hide,
  loop,
  moveBy,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** The sock makes a career over there: flower, scarf, bag, tea cosy, purse, puppet, pot holder. Three pegs hold the line. */
export default {
  score: hearts(3),
  looks: { nv1: '01234567' },
  before: (step) => [
    ...(step > 1 && step < 4 ? [hide(`sock${step - 1}`)] : []),
    ...(step < 3 ? [show(`sock${step}`), bump(`sock${step}`)] : []),
  ],
  right: ({ step }) => [effect('bird'), ...(step < 8 ? [play('nv1', 'hit'), loop('nv1', 'idle')] : [])],
  // Wrong words are sung again, as they should have been.
  wrong: ({ step, wrongs }) => [strike('nv2', 'peg', 'pop'), ...(wrongs < 3 ? [say(`${step}a`)] : [])],
  won: [effect('heart'), cutTo('home'), aside(moveBy('returns', { x: 24, y: -2 }, 0.8))],
  lost: [loop('nv2', 'sulk')],
} satisfies ReplyDuelOptions;
