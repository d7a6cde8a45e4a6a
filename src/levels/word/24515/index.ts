import {
  cutTo,
  effect,
  hearts,
  hide,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  show,
  strike,
  together,
  wear,
} from '../../../common/word/index.ts';

/** What he passes on well is wrapped, and piles up before his nose. What is too short or too sweet costs a heart. */
export default {
  opening: [pause(1)],
  score: hearts(3, true),
  looks: { nv: '' },
  before: (step) => [...(step > 1 ? [hide(`plain${step - 1}`)] : []), ...(step < 8 ? [show(`plain${step}`, 0.2)] : [])],
  acts: { 8: { on: 'nv', line: 'e8', insists: true } },
  right: ({ step, rights }) => [
    effect('magic'),
    hide(`plain${step}`),
    land(`parcel${rights}`),
    ...(step > 1 && step < 5 ? [wear('nv', 'whole', step - 1)] : []),
    loop('nv', 'cheer'),
    pause(0.8),
    loop('nv', 'idle'),
  ],
  // The second reply offends husband and wife, the third one his mother.
  wrong: ({ reply }) =>
    reply === 'b' ? [together(strike('nan', 'apricot'), strike('nv')), loop('nv', 'sulk')] : [strike('ma', 'apricot')],
  won: [cutTo('shared')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
