import { loop, type ReplyDuelOptions, say, strike } from '../../../common/word/index.ts';

/** He tells her why at last. */
export default {
  right: ({ step }) => [strike('nan', 'pillow', 'slap'), ...(step === 7 ? [say('why')] : [])],
  wrong: [strike('nv', 'pillow', 'slap')],
  won: [loop('panguan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
