import {
  hide,
  land,
  loop,
  moveTo,
  pause,
  type ReplyDuelOptions,
  show,
  sound,
  spot,
} from '../../../common/word/index.ts';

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

const [x] = spot(704, 0);

/** Whatever she had in her hands ends on top of the visitor, until nobody can be seen below it. */
export default {
  looks: { girl: '0123456789' },
  right: ({ rights }) => [land(`held${rights}`), ...leans('momo_left', 'animation2', 'girl')],
  wrong: leans('momo_right', 'animation3', 'girl2'),
  won: [moveTo('momo', { x, y: spot(0, 172)[1] }, 0.3, 'quadOut')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
