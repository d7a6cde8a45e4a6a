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
  strike,
} from '../../../common/word/index.ts';

/** Eight sentences are enough for any meeting; what lies on the table tells which. Whoever is right fills the chair a little more. */
export default {
  score: MIRRORED,
  looks: { girl: '01234567' },
  before: (step) => [...(step > 1 ? [hide(`item${step - 1}`)] : []), land(`item${step}`)],
  right: ({ rights }) => [
    moveTo('boy', { scale: 0.56 + rights * 0.07 }, 0.3, 'backOut'),
    effect('applause'),
    play('girl', 'hit'),
    loop('girl', 'idle'),
  ],
  wrong: [strike('boy', 'ball')],
  won: [cutTo('signed')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
