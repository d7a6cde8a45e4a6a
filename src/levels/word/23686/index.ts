import {
  bump,
  cutTo,
  effect,
  hide,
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

/** What is seen of the signs that have to be uncovered. */
const COVERED: Readonly<Record<number, string>> = { 5: 'heap', 9: 'sprout' };

/** One more sign of spring with each question, and none of them goes back to sleep. */
export default {
  opening: [pause(1)],
  looks: { laotou: '001010332' },
  before: (step) => {
    const sign = COVERED[step] ?? `sign${step}`;
    return [...(step === 6 ? [hide('heap'), show('sign5')] : []), show(sign, 0.2), bump(sign)];
  },
  acts: {
    5: { on: 'heap', line: 'brushes', insists: true, runs: [hide('heap'), show('sign5'), bump('sign5')] },
    9: { on: 'sprout', line: 'key', insists: true, runs: [hide('sprout'), show('sign9'), bump('sign9')] },
  },
  right: [tips(11), strike('laotou', 'stamp')],
  wrong: [tips(-11), strike('nv', 'stamp')],
  won: [effect('boing'), cutTo('tipped')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
