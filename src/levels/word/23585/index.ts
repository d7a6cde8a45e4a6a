import {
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
} from '../../../common/word/index.ts';

/** A favour goes onto somebody's pile; the piles grow. */
const piled = (step: number, height: number, at: number) => {
  const [x, y] = spot(at + (height % 2) * 8, 742 - height * 38);
  return sequence(moveTo(`favour${step}`, { x, y, angle: height % 2 ? 4 : -4 }, 0.3), effect('pop'));
};

/** After the second favour she comes back in a rider's vest. Once he does ask, she says yes. */
export default {
  score: fill(7, '先问一句'),
  looks: { man: '012414304' },
  before: (step) => [
    ...(step === 3 ? [moveBy('girl', { x: 260 }, 0.3), hide('girl'), show('girl2'), effect('brake')] : []),
    show(`favour${step}`, 0.2),
  ],
  right: ({ step, rights }) => [piled(step, rights, 416), strike('man')],
  wrong: ({ step, wrongs }) => [piled(step, wrongs, 584), strike(step < 3 ? 'girl' : 'girl2')],
  won: [loop('man', 'cheer')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
