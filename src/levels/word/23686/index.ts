import {
  bump,
  cutTo,
  effect,
  loop,
  moveBy,
  pause,
  type ReplyDuelOptions,
  type Step,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** His end of the plank rises by so much, hers sinks, and spring comes nearer. */
const tips = (rise: number): Step =>
  together(
    moveBy('spring', { x: -4 * rise }, 0.4),
    moveBy('plank', { angle: -rise * 0.24 }, 0.4),
    moveBy('laotou', { y: rise }, 0.4),
    moveBy('nv', { y: -rise }, 0.4),
  );

/** One more sign of spring with each question, and none of them goes back to sleep. */
export default {
  opening: [pause(1)],
  looks: { laotou: '001010332' },
  before: (step) => [show(`sign${step}`, 0.2), bump(`sign${step}`)],
  right: [tips(11), strike('laotou', 'stamp')],
  wrong: [tips(-11), strike('nv', 'stamp')],
  won: [effect('boing'), cutTo('tipped')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
