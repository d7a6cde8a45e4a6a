import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  moveTo,
  type ReplyDuelOptions,
  say,
  show,
  spot,
  strike,
} from '../../../common/word/index.ts';

/** So many degrees from its top, clockwise: where somebody stands, and how. */
export const onMoon = (degrees: number) => {
  const turn = (degrees * Math.PI) / 180;
  return { at: spot(500 + 168 * Math.sin(turn), 638 - 168 * Math.cos(turn)), angle: -degrees };
};
const clue = (step: number) => (step === 5 || step === 7 ? [] : [`clue${step}`]);

/** What is true on the moon hangs or stands there. With each kind word her bed comes nearer, and the rabbit writes down
 * what it hears from it. */
export default {
  looks: { nan: '0123213', nv: '0101213', panguan: '0000001' },
  before: (step) => [
    ...(step > 1 ? [hide(clue(step - 1))] : []),
    ...clue(step).flatMap((name) => [show(name, 0.2), bump(name)]),
  ],
  right: ({ rights }) => {
    const { at, angle } = onMoon(108 - rights * 4);
    return [effect('magic'), moveTo('bed', { x: at[0], y: at[1], angle }, 0.3), bump('nan')];
  },
  wrong: [strike('nv', 'pillow', 'slap')],
  won: [say('why'), cutTo('space'), effect('snore')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
