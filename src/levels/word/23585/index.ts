import {
  cutTo,
  effect,
  fill,
  hide,
  loop,
  moveBy,
  moveTo,
  type ReplyDuelOptions,
  sequence,
  show,
  spot,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** A favour leaves his hand for somebody's end of the wall; the piles grow. */
const piled = (step: number, height: number, at: number) => {
  const [x, y] = spot(at + (height % 2) * 8, 638 - (height - 1) * 34);
  return sequence(
    show(`favour${step}`),
    wear('man', 'whole', 9),
    moveTo(`favour${step}`, { x, y, scale: 0.62, angle: height % 2 ? 3 : -3 }, 0.3),
    effect('pop'),
  );
};

/** Each favour is noted on the wall. After the second one she takes the rider's cap off the cactus; everybody else looks on. In the end he wears it, and brings her something. */
export default {
  score: fill(7, '先问一句'),
  looks: { man: '012345678' },
  before: (step) => [
    ...(step === 3
      ? [moveBy('girl', { x: 260 }, 0.3), hide(['girl', 'capped']), show(['girl2', 'cactus']), effect('brake')]
      : []),
    // She has found the way by herself.
    ...(step === 6 ? [hide('eyes1'), show('mother', 0.2)] : []),
    ...(step > 1 ? [hide(`hour${step - 1}`), show(`hour${step}`)] : []),
    ...(step < 9 ? [show(`note${step}`)] : []),
    ...([3, 5, 7].includes(step) ? [show(`eyes${(step + 1) / 2}`, 0.2)] : []),
  ],
  right: ({ step, rights }) => [piled(step, rights, 228), strike('man')],
  wrong: ({ step, wrongs }) => [piled(step, wrongs, 782), strike(step < 3 ? 'girl' : 'girl2')],
  won: [cutTo('ownDesk')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
