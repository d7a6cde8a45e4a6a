import { effect, hide, loop, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** Nine bottles on each side; a lost round costs one. */
export default {
  before: Object.fromEntries(Array.from({ length: 8 }, (_, i) => [i + 2, [wear('node_bf', 'whole', i + 1)]])),
  right: ({ rights }) => [hide(`waterL${rights}`), strike('node_lvcha', 'cap', 'pop')],
  wrong: ({ wrongs }) => [hide(`waterR${wrongs}`), strike('node_gf', 'cap', 'pop')],
  won: [effect('pop'), loop('node_lvcha', 'cheer')],
  lost: [loop('node_gf', 'sulk')],
} satisfies ReplyDuelOptions;
