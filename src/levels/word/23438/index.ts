import { cutTo, effect, hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The towel goes to whoever has lost the round. */
export default {
  before: { 7: [show('calls', 0.2), effect('message')], 8: [hide('calls')] },
  right: ({ rights }) => [show(`tidy${rights}`), strike('nan', 'towel', 'slap')],
  wrong: [strike('nv', 'towel', 'slap')],
  won: [cutTo('after'), effect('bonk')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
