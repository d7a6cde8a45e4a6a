import { effect, hide, loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** Nine bottles on each side; a lost round costs one. */
export default {
  right: ({ rights }) => [hide(`waterL${rights}`), strike('node_lvcha', 'cap', 'pop')],
  wrong: ({ wrongs }) => [hide(`waterR${wrongs}`), strike('node_gf', 'cap', 'pop')],
  won: [effect('pop'), loop('node_lvcha', 'cheer')],
  lost: [loop('node_gf', 'sulk')],
} satisfies ReplyDuelOptions;
