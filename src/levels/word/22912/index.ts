import { hide, loop, pause, type ReplyDuelOptions, show, sound } from '../../../common/word/index.ts';

/** The cat between them leans toward whoever is winning. */
const leans = (to: string, move: string, hit: string) => [
  hide('momo'),
  show(to),
  loop(to, move),
  loop(hit, 'animation2'),
  sound('zhazheng'),
  pause(1.5),
  loop(hit, 'animation'),
  show('momo'),
  hide(to),
];

export default {
  asker: 'girl',
  answerer: 'girl2',
  right: leans('momo_left', 'animation2', 'girl'),
  wrong: leans('momo_right', 'animation3', 'girl2'),
  won: [loop('girl', 'animation3')],
  lost: [loop('girl2', 'animation3')],
} satisfies ReplyDuelOptions;
