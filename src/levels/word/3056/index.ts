import {
  bump,
  effect,
  hide,
  land,
  loop,
  moveTo,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Under her arm: his feet behind her, his head before her. */
const [x, y] = spot(300, 604);

/** What gives her away is seen before she is asked. In the end she carries him as well, with one hand. */
export default {
  score: { kind: 'tug', turns: ['lbl_lvcha', 'lbl_gf'] },
  looks: { node_lvcha: '012345678', node_bf: '012345678' },
  before: {
    4: [show('coin'), bump('coin')],
    5: [hide('coin')],
    7: [show('lizard'), bump('lizard')],
    9: [hide('lizard')],
  },
  right: ({ rights }) => [land(`load${rights}`), strike('node_lvcha', 'cap', 'pop')],
  wrong: [strike('node_gf', 'cap', 'pop')],
  won: [
    effect('pop'),
    wear('node_lvcha', 'whole', 9),
    wear('node_gf', 'whole', 9),
    loop('node_lvcha', 'idle'),
    moveTo('node_bf', { x, y, angle: -90 }, 0.4),
  ],
  lost: [loop('node_gf', 'sulk')],
} satisfies ReplyDuelOptions;
