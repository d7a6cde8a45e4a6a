import {
  effect,
  hide,
  loop,
  MIRRORED,
  pause,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** In the last round the power fails. */
export default {
  score: MIRRORED,
  opening: [pause(0.5), say('0')],
  before: { 10: [effect('click'), show('dark'), pause(0.6)] },
  right: ({ step }) => [...(step === 10 ? [hide('dark')] : []), effect('shock'), strike('hr')],
  wrong: ({ step }) => [...(step === 10 ? [hide('dark')] : []), strike('jobseeker')],
  won: [loop('hr', 'cheer')],
  lost: [loop('jobseeker', 'sulk')],
} satisfies ReplyDuelOptions;
