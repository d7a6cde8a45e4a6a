/*
 * Describes a duel of ten questions as data: what runs before a question, after either kind of
 * reply and at the end. The names are those of the nodes in scene.ts.
 */
import {
  aside,
  bump,
  cutTo,
  effect,
  hide,
  loop,
  MIRRORED,
  moveBy,
  moveTo,
  pause,
  type ReplyDuelOptions,
  say,
  show,
  spot,
  strike,
} from '../../../common/word/index.ts';

/**
 * Turns the pair from spot() into the named x and y that moveTo is given.
 */
const at = (x: number, y: number) => {
  const [left = 0, up = 0] = spot(x, y);
  return { x: left, y: up };
};
/** Her new colleagues would rather sit in the car, behind him. */
const getsIn = (ghost: number) => aside(moveTo(`ghost${ghost}`, { ...at(742 + ghost * 26, 640), scale: 0.56 }, 0.6));

/** In the last round the power fails. */
export default {
  score: { ...MIRRORED, counts: ['lbJobseekerHeartCount', 'lbHrHeartCount'] },
  opening: [pause(0.5), say('0'), pause(0.6)],
  // In step 10 `hid10` needs no show of its own, as it is a child of `dark`.
  before: (step) => [
    ...(step > 1 ? [hide(`hid${step - 1}`)] : []),
    ...(step < 10 ? [show(`hid${step}`), bump(`hid${step}`)] : [effect('click'), show('dark'), pause(0.6)]),
  ],
  acts: {
    4: {
      on: 'plug',
      line: 'e4',
      insists: true,
      runs: [effect('click'), moveBy('plug', { x: -34, y: 16, angle: -24 }, 0.15)],
    },
  },
  // Odd counts bring a ghost: the third right reply sends ghost 2.
  right: ({ step, rights }) => [
    ...(step === 4 ? [say('save')] : []),
    ...(rights % 2 ? [getsIn((rights + 1) / 2)] : []),
    ...(step === 10 ? [hide('dark')] : []),
    effect('shock'),
    strike('hr'),
  ],
  // The light has to come back here as well, or the end would stay dark.
  wrong: ({ step }) => [...(step === 10 ? [hide('dark')] : []), strike('jobseeker')],
  won: [cutTo('ride'), effect('creak')],
  lost: [loop('jobseeker', 'sulk')],
} satisfies ReplyDuelOptions;
