import { hide, loop, pause, type ReplyDuelOptions, show, sound } from '../../../common/word/index.ts';

/** The cat between them leans toward whoever is winning. */
const leans = (to: string, move: string, hit: string) => [
  hide('momo'),
  show(to),
  loop(to, move),
  loop(hit, 'hit'),
  sound('zhazheng'),
  pause(1.5),
  loop(hit, 'idle'),
  show('momo'),
  hide(to),
];

export default {
  before: { 3: [show('gifts', 0.2)] },
  right: leans('momo_left', 'animation2', 'girl'),
  wrong: leans('momo_right', 'animation3', 'girl2'),
  won: [loop('girl2', 'cheer')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
