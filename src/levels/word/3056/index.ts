import { effect, hide, loop, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** Nine bottles on each side; a lost round costs one. In the end she opens what nobody could. */
export default {
  score: { kind: 'tug', turns: ['lbl_lvcha', 'lbl_gf'] },
  before: Object.fromEntries(Array.from({ length: 8 }, (_, i) => [i + 2, [wear('node_bf', 'whole', i + 1)]])),
  right: ({ rights }) => [hide(`waterL${rights}`), strike('node_lvcha', 'cap', 'pop')],
  wrong: ({ wrongs }) => [hide(`waterR${wrongs}`), strike('node_gf', 'cap', 'pop')],
  won: [effect('pop'), wear('node_lvcha', 'whole', 9), wear('node_gf', 'whole', 9), loop('node_bf', 'cheer')],
  lost: [loop('node_gf', 'sulk')],
} satisfies ReplyDuelOptions;
