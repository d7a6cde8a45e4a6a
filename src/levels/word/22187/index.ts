import {
  aside,
  bump,
  effect,
  hide,
  loop,
  MIRRORED,
  moveBy,
  pause,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** Her colleagues leave one by one. */
const flees = (ghost: number) => aside(moveBy(`ghost${ghost}`, { x: 60, y: 420, angle: -40 }, 0.7));

/** In the last round the power fails. */
export default {
  score: { ...MIRRORED, counts: ['lbJobseekerHeartCount', 'lbHrHeartCount'] },
  opening: [pause(0.5), say('0'), pause(0.6)],
  before: (step) => [
    ...(step > 1 ? [hide(`hid${step - 1}`)] : []),
    ...(step < 10 ? [show(`hid${step}`), bump(`hid${step}`)] : [effect('click'), show('dark'), pause(0.6)]),
  ],
  right: ({ step, rights }) => [
    ...(rights % 2 ? [flees((rights + 1) / 2)] : []),
    ...(step === 10 ? [hide('dark')] : []),
    effect('shock'),
    strike('hr'),
  ],
  wrong: ({ step }) => [...(step === 10 ? [hide('dark')] : []), strike('jobseeker')],
  won: [loop('hr', 'cheer')],
  lost: [loop('jobseeker', 'sulk')],
} satisfies ReplyDuelOptions;
