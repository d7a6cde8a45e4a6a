import {
  bump,
  effect,
  hearts,
  hide,
  loop,
  play,
  type ReplyDuelOptions,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** The sock makes a career over there: flower, scarf, bag, tea cosy, purse, puppet, pot holder. Three pegs hold the line. */
export default {
  score: hearts(3),
  looks: { nv1: '01234567' },
  before: (step) => [
    ...(step > 1 && step < 4 ? [hide(`sock${step - 1}`)] : []),
    ...(step < 3 ? [show(`sock${step}`), bump(`sock${step}`)] : []),
  ],
  right: [effect('bird'), play('nv1', 'hit'), loop('nv1', 'idle')],
  wrong: [strike('nv2', 'peg', 'pop')],
  won: [wear('nv1', 'whole', 8), wear('nv2', 'whole', 5), show('pole'), bump('pole'), effect('heart')],
  lost: [loop('nv2', 'sulk')],
} satisfies ReplyDuelOptions;
