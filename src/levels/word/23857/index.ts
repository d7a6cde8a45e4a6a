import {
  bump,
  cutTo,
  effect,
  hide,
  land,
  loop,
  play,
  type ReplyDuelOptions,
  say,
  strike,
} from '../../../common/word/index.ts';

/** Before each question one of the palms whispers. The two build a tower of sugar, as nervous people do. */
export default {
  looks: { nan: '001102023', nv: '012345678', left: '01010212', right: '010201012' },
  before: (step) => [bump(step % 2 ? 'right' : 'left'), say(`w${step}`)],
  right: ({ rights, wrongs }) => [
    effect('heart'),
    ...(rights > wrongs ? [land(`cube${rights - wrongs}`, 'click')] : []),
    play('nan', 'hit'),
    loop('nan', 'idle'),
  ],
  wrong: ({ rights, wrongs }) => [
    ...(rights >= wrongs ? [hide(`cube${rights - wrongs + 1}`)] : []),
    strike('nv', 'leaf', 'pop'),
  ],
  won: [effect('door'), cutTo('cinema')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
