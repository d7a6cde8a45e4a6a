import { hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won smooths a print. The judge puts a paw into the loser's face. */
export default {
  right: ({ rights }) => [hide(`print${rights}`, 0.4), strike('nan', 'paw', 'slap'), show('nan_pa')],
  wrong: [strike('nv', 'paw', 'slap'), show('nv_pa')],
  won: [show(['nan_pa', 'nv_pa']), loop('panguan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
