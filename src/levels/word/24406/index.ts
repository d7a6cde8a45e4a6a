import {
  cutTo,
  effect,
  hide,
  land,
  loop,
  MIRRORED,
  moveTo,
  play,
  type ReplyDuelOptions,
  type Standing,
  strike,
} from '../../../common/word/index.ts';

/** Whoever finds the right words fills the chair a little more, and the other way round. */
const grown = ({ rights, wrongs }: Standing) =>
  moveTo('boy', { scale: 0.68 + (rights - wrongs) * 0.045 }, 0.3, 'backOut');

/** Eight sentences are enough for any meeting; what lies on the table tells which. */
export default {
  score: MIRRORED,
  looks: { girl: '01234567' },
  before: (step) => [...(step > 1 ? [hide(`item${step - 1}`)] : []), land(`item${step}`)],
  right: (now) => [grown(now), effect('applause'), play('girl', 'hit'), loop('girl', 'idle')],
  wrong: (now) => [strike('boy', 'ball'), grown(now)],
  won: [cutTo('signed')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
