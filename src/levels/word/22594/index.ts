import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  moveBy,
  pause,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** Words do not help against 别买了: she has to walk away. Each round won breaks the topmost board, and the price comes down with the lamp. */
export default {
  opening: [pause(1)],
  before: {
    4: [show('magnet', 0.2)],
    5: [hide('magnet')],
    10: [moveBy('girl', { x: -50 }, 0.4)],
    11: [moveBy('girl', { x: -40 }, 0.4)],
  },
  acts: {
    9: { on: 'girl', line: 'e9', way: 50, insists: true, runs: [effect('steps'), moveBy('girl', { x: 40 }, 0.8)] },
  },
  right: ({ rights }) => [
    hide(`board${rights}`),
    effect('snap'),
    moveBy('top', { y: -14 }, 0.12),
    hide(`price${rights - 1}`),
    show(`price${rights}`),
    bump('top'),
    strike('boy', 'abacus', 'coin'),
  ],
  wrong: [strike('girl', 'abacus', 'coin')],
  won: [cutTo('taken')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
