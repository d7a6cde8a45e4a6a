import { effect, hearts, loop, pause, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** Sweet words go through, others hit all three. */
export default {
  score: hearts(3, true),
  right: [effect('right'), loop('ma', 'cheer'), pause(0.8), loop('ma', 'idle')],
  wrong: [strike('nan', 'orange')],
  won: [loop('nan', 'hit')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
