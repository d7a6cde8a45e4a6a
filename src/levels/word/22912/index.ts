import {
  bump,
  cutTo,
  hide,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  show,
  sound,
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

/** Whatever she had in her hands ends on top of the visitor, until nobody can be seen below it. */
export default {
  looks: { girl: '0123456789' },
  before: { 9: [show('passed', 0.2), bump('passed')], 10: [hide('passed'), show('behind', 0.2)] },
  right: ({ step, rights }) => [
    ...(step === 9 ? [hide('passed')] : []),
    land(`held${rights}`),
    ...leans('momo_left', 'animation2', 'girl'),
  ],
  wrong: leans('momo_right', 'animation3', 'girl2'),
  won: [cutTo('tower')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
