import { hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won smooths a print, each one lost leaves a new one. The judge puts a paw into the loser's face. */
export default {
  looks: { nan: '010212133', nv: '001101111' },
  right: ({ rights }) => [hide(`print${rights}`, 0.4), strike('nan', 'paw', 'slap'), show('nan_pa')],
  wrong: ({ wrongs }) => [show(`fresh${wrongs}`, 0.2), strike('nv', 'paw', 'slap'), show('nv_pa')],
  won: [show(['nan_pa', 'nv_pa']), loop('panguan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
