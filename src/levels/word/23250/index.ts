/*
 * Scripts six rounds in which each of the first five right answers brings a listener, and the
 * sixth leads to the court screen.
 */
import {
  cutTo,
  effect,
  loop,
  moveBy,
  pause,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** He knocks, she asks, he sings; whoever comes to listen gets the chair. */
export default {
  opening: [pause(1)],
  looks: { girl: '012345', boy: '012345' },
  // The seat appears before the sixth knock is spoken.
  before: (step) => [...(step === 6 ? [show('seat', 0.2)] : []), say(`k${step}`)],
  acts: { 6: { on: 'seat', line: 'e6', runs: [moveBy('seat', { x: -70 }, 0.4), effect('swipe')] } },
  // After round six the cheering is left running instead of returning to idle.
  right: ({ step }) => [
    ...(step < 6 ? [show(`fan${step}`, 0.2)] : []),
    effect('cheer'),
    loop('spectators', 'cheer'),
    ...(step < 6 ? [play('girl', 'hit'), loop('girl', 'idle'), loop('spectators', 'idle')] : []),
  ],
  wrong: [strike('boy', 'slipper', 'slap')],
  won: [effect('door'), cutTo('court')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
