import {
  bump,
  effect,
  hide,
  land,
  loop,
  play,
  type ReplyDuelOptions,
  say,
  strike,
} from '../../../common/word/index.ts';

/** Before each question one of the plants whispers. The two build a tower of sugar, as nervous people do. */
export default {
  looks: { nan: '001102023', nv: '010201203', left: '01010212', right: '010201012' },
  before: (step) => [bump(step % 2 ? 'right' : 'left'), say(`w${step}`)],
  right: ({ rights, wrongs }) => [
    effect('heart'),
    ...(rights > wrongs ? [land(`cube${rights - wrongs}`, 'click')] : []),
    play('nan', 'hit'),
    loop('nan', 'idle'),
  ],
  wrong: ({ rights, wrongs }) => [
    ...(rights >= wrongs ? [hide(`cube${rights - wrongs + 1}`)] : []),
    strike('nv', 'sugar', 'pop'),
  ],
  won: [loop('nan', 'cheer'), loop('nv', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
