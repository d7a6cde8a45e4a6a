import {
  effect,
  loop,
  pause,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** He knocks, she asks, he sings; the neighbours listen. */
const knocks = (step: number) => [say(`k${step}`)];

export default {
  opening: [pause(1)],
  before: Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((step) => [step, step === 3 ? [show('chair'), ...knocks(step)] : knocks(step)]),
  ),
  right: ({ rights }) => [
    ...(rights < 6 ? [show(`fan${rights}`, 0.2)] : []),
    effect('cheer'),
    loop('spectators', 'cheer'),
    play('girl', 'hit'),
    loop('girl', 'idle'),
    loop('spectators', 'idle'),
  ],
  wrong: [strike('boy', 'slipper', 'slap')],
  won: [effect('door'), show('kept', 0.3), wear('girl', 'whole', 6), loop('boy', 'cheer'), loop('spectators', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
