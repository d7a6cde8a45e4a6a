import {
  effect,
  hearts,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  strike,
  together,
  wear,
} from '../../../common/word/index.ts';

/** What he passes on well arrives: on her plate, round her shoulders, on her feet. What is too short costs a heart. */
export default {
  opening: [pause(1)],
  score: hearts(3, true),
  looks: { nv: '' },
  right: ({ step, rights }) => [
    effect('magic'),
    land(`bite${rights}`),
    ...(step > 1 && step < 5 ? [wear('nv', 'whole', step - 1)] : []),
    loop('nv', 'cheer'),
    pause(0.8),
    loop('nv', 'idle'),
  ],
  // The second reply offends husband and wife, the third one his mother.
  wrong: ({ reply }) =>
    reply === 'b' ? [together(strike('nan', 'apricot'), strike('nv'))] : [strike('ma', 'apricot')],
  won: [loop('nv', 'cheer'), loop('ma', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
