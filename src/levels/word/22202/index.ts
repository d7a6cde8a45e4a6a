import {
  bump,
  effect,
  hide,
  loop,
  play,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Both replies are traps; the things in the room speak for themselves. */
export default {
  score: { kind: 'tug', right: 'progress2', wrong: 'progress1', last: true, captions: ['清醒值', '攻陷值'] },
  acts: {
    1: { on: 'phone', line: 'e1' },
    2: { on: 'metroCard', line: 'e2' },
    3: { on: 'sweeper', line: 'e3' },
    4: { on: 'glass', line: 'e4' },
    5: { on: 'notebook', line: 'e5' },
    6: { on: 'redBook', line: 'e6', way: 21, either: true, runs: [hide('redBook', 0.2)] },
  },
  swipes: { window: [effect('swipe'), hide('window'), show('glass')] },
  right: ({ rights }) => [wear('girl', 'whole', rights), bump('girl'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [say('15'), strike('doctor', 'rose', 'kiss')],
  won: [show('manager', 0.3), effect('cat'), loop('boy', 'sulk')],
  lost: [loop('doctor', 'sulk')],
} satisfies ReplyDuelOptions;
