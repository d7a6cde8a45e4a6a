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
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Before each question one of the palms whispers, until the wire is cut. The two build a tower of sugar, as nervous people do. */
export default {
  looks: { nan: '012135677', nv: '012344177', left: '01010212', right: '010201012' },
  before: (step) => [
    bump(step % 2 ? 'right' : 'left'),
    ...(step < 9 ? [say(`w${step}`)] : []),
    ...(step === 8 ? [show('wire', 0.2)] : []),
  ],
  acts: { 9: { on: 'wire', line: 'e9', insists: true, runs: [effect('cut'), hide('wire'), wear('nv', 'whole', 8)] } },
  right: ({ rights, wrongs }) => [
    effect('heart'),
    ...(rights > wrongs ? [land(`cube${rights - wrongs}`, 'click')] : []),
    play('nan', 'hit'),
    loop('nan', 'idle'),
  ],
  wrong: ({ step, rights, wrongs }) => [
    ...(rights >= wrongs ? [hide(`cube${rights - wrongs + 1}`)] : []),
    strike(step === 6 || step === 7 ? 'nan' : 'nv', 'leaf', 'pop'),
  ],
  won: [effect('door'), cutTo('cinema')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
