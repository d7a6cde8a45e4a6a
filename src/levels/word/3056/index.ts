import {
  bump,
  cutTo,
  effect,
  hide,
  land,
  loop,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** What gives her away is seen before she is asked. He puts down what he carries, piece by piece; in the end she carries all of it, and him. */
export default {
  score: { kind: 'tug', turns: ['lbl_lvcha', 'lbl_gf'] },
  looks: { node_lvcha: '012345678', node_bf: '012345678' },
  before: {
    4: [show('coin'), bump('coin')],
    5: [hide('coin')],
    7: [show('lizard'), bump('lizard')],
    9: [hide('lizard')],
  },
  right: ({ rights }) => [hide(['rope', `pack${rights}`]), land(`load${rights}`), strike('node_lvcha', 'cap', 'pop')],
  wrong: [strike('node_gf', 'cap', 'pop')],
  won: [effect('pop'), cutTo('downhill')],
  lost: [loop('node_gf', 'sulk')],
} satisfies ReplyDuelOptions;
