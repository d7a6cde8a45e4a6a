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

/** Each round won breaks the topmost board, and the price comes down with the lamp. */
export default {
  opening: [pause(1)],
  before: { 4: [show('magnet', 0.2)], 5: [hide('magnet')] },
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
